import type { Gender } from 'app/config/account/GENDER_OPTIONS';
import type { ForeignFiscalInformation } from './AccountProfile';

export interface SignUpData {
  name: string;
  email: string;
  password: string;
  gender?: Gender;
  /** ISO 8601. */
  birthdate?: string;
  timezone?: string;
  phone?: string;
  referralCode?: string;
  /** The name of the platform. */
  source?: string;
  fiscalId?: string;
  foreignFiscalInformation?: ForeignFiscalInformation;
}
