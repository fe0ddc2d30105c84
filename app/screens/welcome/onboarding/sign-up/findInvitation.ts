/** What a link hands to the onboarding about who invited the user. */
export interface InvitationParams {
  type?: string;
  referralCode?: string;
  activateContactId?: { contactId?: string };
}

export interface Invitation {
  /** The professional whose invitation the user followed. */
  contactId?: string;
  /** The code of another user. */
  userReferralCode?: string;
}

export function findInvitation(params: InvitationParams, storedContactId?: string): Invitation {
  const { type, referralCode, activateContactId } = params;
  // Links are around in both spellings.
  const isFromProfessional = type === 'professional' || type === 'profissional';
  return {
    contactId: (isFromProfessional && referralCode) || storedContactId || activateContactId?.contactId,
    userReferralCode: type === 'user' ? referralCode : undefined,
  };
}
