import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { AccountRecoveryState } from './accountRecoveryReducer';

export const accountRecoveryPersistence: SlicePersistence<AccountRecoveryState> = {
  key: 'accountRecovery',
  version: 1,
  fits: is.partial({
    data: is.optional(is.record({ completedSteps: is.listOf(is.text), recoveryProcessData: is.record() })),
  }),
};
