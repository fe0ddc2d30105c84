import type { AccountProfile } from 'app/services/account/AccountProfile';

export function profileCompleteness(profile?: AccountProfile) {
  const hasName = Boolean(profile?.displayName);
  // Null is an answer too: the person prefers not to say.
  const hasGender = profile?.gender !== undefined;
  const hasPhoneNumber = Boolean(profile?.mobilePhoneData?.verified || profile?.phoneNumber);
  const hasBirthdate = Boolean(profile?.birthdate);

  return {
    isMissingRequiredData: !(hasName && hasGender && hasPhoneNumber && hasBirthdate),
    hasAccount: Boolean(profile),
    hasName,
    hasGender,
    hasPhoneNumber,
    hasBirthdate,
  };
}
