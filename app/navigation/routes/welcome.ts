import type { ForeignFiscalInformation } from 'app/services/account/AccountProfile';
import type { ReferralCode } from 'app/store/account/AccountState';

export const WelcomeRoutes = {
  Stack: 'WELCOME_STACK',
  Home: 'WELCOME_HOME_SCREEN',
  Onboarding: 'ONBOARDING_FLOW_SCREEN',
  Login: 'WELCOME_LOGIN_SCREEN',
  Support: 'ONBOARDING_SUPPORT_SCREEN',
  AccountRecovery: 'ACCOUNT_RECOVERY_SCREEN',
} as const;

/** What an invitation or a company's link brings to the sign-up. */
export interface OnboardingParams {
  from?: string;
  type?: string;
  referralCode?: string;
  activationCode?: string;
  validationCode?: string;
  activateReferralCode?: Partial<ReferralCode>;
  activateContactId?: { contactId?: string };
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [WelcomeRoutes.Onboarding]: OnboardingParams;
    [WelcomeRoutes.AccountRecovery]: {
      /** Masked, as the check of the fiscal id gives it. */
      accountEmail?: string;
      fiscalId?: string;
      foreignFiscalInformation?: ForeignFiscalInformation;
    };
    [WelcomeRoutes.Login]: { from?: string; postAuthScreen?: string };
  }
}
