import type { ProfileChanges } from 'app/components/auth/useUserProfile';
import { GENDER_OPTIONS, type Gender } from 'app/config/account/GENDER_OPTIONS';
import { formatBirthDate } from './formatBirthDate';

interface IPersonalData {
  displayName?: string;
  gender?: Gender;
  birthdate: string;
}

/** What was not asked for is left out. Not wanting to say is an answer, and is kept as null. */
export function toPersonalDataUpdate({ displayName, gender, birthdate }: IPersonalData): ProfileChanges {
  return {
    ...(displayName && { displayName }),
    ...(birthdate && { birthdate: formatBirthDate(birthdate) }),
    ...(gender && { gender: gender === GENDER_OPTIONS.PREFER_NOT_INFORM ? null : gender }),
  };
}
