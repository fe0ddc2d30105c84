export const AccountRecoverySteps = {
  AccountValidation: 'accountValidation',
  PhoneValidationCode: 'phoneValidationCode',
  UpdatePassword: 'updatePassword',
  RecoveryCompleted: 'recoveryCompleted',
} as const;

export type AccountRecoveryStep = (typeof AccountRecoverySteps)[keyof typeof AccountRecoverySteps];

export const STEPS_IN_ORDER: readonly AccountRecoveryStep[] = Object.values(AccountRecoverySteps);
