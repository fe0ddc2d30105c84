import { Environment } from 'app/config/environment/Environment';

export const welcomeDefaults = {
  WELCOME_FLOW_TEST_AB: 'new_startup',
  WELCOME_FLOW_REASONS_TEST_AB: 'skip_reasons',
  WELCOME_FLOW_SKIP_TEST_AB: 'never',
  WELCOME_FLOW_PHONE_SKIP_TEST_AB: 'never',
  WELCOME_FLOW_PHONE_SKIP_ON_RESEND_TIMES: 2,
  WELCOME_FLOW_PHONE_VERIFICATION_DISABLE: true,
  OFFICE_UNIVERSAL_LINK: Environment.OFFICE_UNIVERSAL_LINK,
};
