import type { Identifier } from 'app/services/Identifier';

export interface AccountRecoveryProgress {
  completedSteps: string[];
  /** The server's answer to the identity check. */
  recoveryProcessData: {
    id: Identifier;
    status: 'invalid' | 'blocked' | 'valid' | 'verified' | 'completed';
    tries?: number;
    maxTries?: number;
    blockedUntil?: string | null;
    newEmail?: string;
  };
}
