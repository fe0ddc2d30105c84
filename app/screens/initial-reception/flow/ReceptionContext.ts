import { createContext, use } from 'react';
import type { useReceptionFlow } from './useReceptionFlow';

export const ReceptionContext = createContext<ReturnType<typeof useReceptionFlow> | undefined>(undefined);

export function useReception() {
  const reception = use(ReceptionContext);
  if (!reception) throw new Error('useReception should be used inside the reception pager');
  return reception;
}
