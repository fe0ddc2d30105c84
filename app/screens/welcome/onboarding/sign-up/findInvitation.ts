import type { OnboardingParams } from 'app/navigation/routes/welcome';

export interface Invitation {
  /** The professional whose invitation the user followed. */
  contactId?: string;
  /** The code of another user. */
  userReferralCode?: string;
}

export function findInvitation(params: OnboardingParams, storedContactId?: string): Invitation {
  const { type, referralCode, activateContactId } = params;
  // Links are around in both spellings.
  const isFromProfessional = type === 'professional' || type === 'profissional';
  return {
    contactId: (isFromProfessional && referralCode) || storedContactId || activateContactId?.contactId,
    userReferralCode: type === 'user' ? referralCode : undefined,
  };
}
