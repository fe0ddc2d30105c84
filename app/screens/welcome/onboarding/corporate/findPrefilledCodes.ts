import type { ReferralCode } from 'app/store/account/AccountState';
import type { B2bCodes } from './B2bCodes';

/** What a link hands to the onboarding about a company's benefit. */
export interface B2bParams extends Partial<B2bCodes> {
  type?: string;
  referralCode?: string;
  activateReferralCode?: Partial<ReferralCode>;
}

/** Their referral code names a person, not a company. */
const PERSONAL_INVITATIONS = ['user', 'professional', 'profissional'];

export function findPrefilledCodes(params: B2bParams, pending?: ReferralCode): B2bCodes {
  const { type = '', referralCode, activationCode, activateReferralCode, validationCode } = params;
  const code = referralCode || activationCode || activateReferralCode?.signUpCode || pending?.signUpCode || '';
  return {
    activationCode: PERSONAL_INVITATIONS.includes(type) ? '' : code,
    validationCode: validationCode || pending?.validationCode || '',
  };
}
