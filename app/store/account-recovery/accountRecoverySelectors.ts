import type { RootState } from 'app/store/RootState';

export const accountRecoveryProcessDataSelector = (state: RootState) => state.accountRecovery.data;

export const accountRecoveryInProgress = (state: Partial<RootState>) => Boolean(state.accountRecovery?.data);
