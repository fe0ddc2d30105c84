import type { Gender } from 'app/config/account/GENDER_OPTIONS';

export interface ForeignFiscalInformation {
  country: string;
  foreignFiscalId: string;
}

export interface MobilePhoneData {
  number: string;
  formatted?: string;
  verified?: boolean;
}

export interface AccountProfile {
  id: number | string;
  profileId: number;
  email: string;
  displayName: string;
  gender?: Gender | null;
  /** ISO 8601. */
  birthdate?: string;
  createdAt?: string;
  /** Upper case, such as "BR". */
  country?: string;
  preferredLanguages?: string[];
  /** The phone that signs in; null unlinks it. Readers prefer it to `phoneNumber`. */
  mobilePhoneData?: MobilePhoneData | null;
  phoneNumber?: string;
  /** CPF or CNPJ, digits only. */
  fiscalId?: string;
  /** The person has no Brazilian fiscal id. */
  foreign?: boolean;
  foreignFiscalInformation?: ForeignFiscalInformation;
  foreignAddress?: boolean;
  postalCode?: string;
  address?: string;
  addressNumber?: string;
  addressComplement?: string;
  neighborhood?: string;
  city?: string;
  /** The province's code. */
  state?: string;
  /** The municipality's official code. */
  ibgeCode?: string | null;
  imageUrl?: string;
  referrals?: { referralCode: string };
  stats?: { totalPaidSessions: number };
}
