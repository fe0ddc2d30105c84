import type { OnboardingParams } from 'app/navigation/routes/welcome';
import type { ReferralCode } from 'app/store/account/AccountState';
import type { B2bCodes } from './B2bCodes';

/** Types of links whose referral code names a person, not a company. */
const PERSONAL_INVITATIONS = ['user', 'professional', 'profissional'];

export function findPrefilledCodes(params: OnboardingParams, pending?: ReferralCode): B2bCodes {
  const { type = '', referralCode, activationCode, activateReferralCode, validationCode } = params;
  const code = referralCode || activationCode || activateReferralCode?.signUpCode || pending?.signUpCode || '';
  return {
    activationCode: PERSONAL_INVITATIONS.includes(type) ? '' : code,
    validationCode: validationCode || pending?.validationCode || '',
  };
}
