import { createContext, useContext } from 'react';
import type { AccountRecoveryFlow } from './useAccountRecoveryFlow';

export const AccountRecoveryStepsContext = createContext<AccountRecoveryFlow | undefined>(undefined);

export function useAccountRecoveryStepsContext(): AccountRecoveryFlow {
  const flow = useContext(AccountRecoveryStepsContext);
  if (!flow) throw new Error('useAccountRecoveryStepsContext should be used inside the AccountRecoveryScreen');
  return flow;
}
