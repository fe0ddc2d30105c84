export const WelcomeRoutes = {
  Stack: 'WELCOME_STACK',
  Home: 'WELCOME_HOME_SCREEN',
  Onboarding: 'ONBOARDING_FLOW_SCREEN',
  Login: 'WELCOME_LOGIN_SCREEN',
  Support: 'ONBOARDING_SUPPORT_SCREEN',
  AccountRecovery: 'ACCOUNT_RECOVERY_SCREEN',
} as const;
