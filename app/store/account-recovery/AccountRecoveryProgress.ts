import type { AccountRecoveryValidation } from 'app/services/sdk/services/CustomerService';

export interface AccountRecoveryProgress {
  completedSteps: string[];
  /** The server's answer to the identity check. */
  recoveryProcessData: AccountRecoveryValidation;
}
