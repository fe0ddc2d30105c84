import { createContext, useContext } from 'react';
import type { SessionCardValue } from './useSessionCard';

export const SessionCardContext = createContext<SessionCardValue | undefined>(undefined);

/** The session of the card around the caller, and what can be done with it. */
export function useCardSession(): SessionCardValue {
  const value = useContext(SessionCardContext);
  if (!value) throw new Error('useCardSession should be used inside a SessionCardProvider');
  return value;
}
