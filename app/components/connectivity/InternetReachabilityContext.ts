import { createContext } from 'react';

export interface InternetReachability {
  type: string;
  reachable: boolean;
  cellularGeneration: string | null;
  isConnectionExpensive: boolean;
}

export const InternetReachabilityContext = createContext<InternetReachability>({
  type: 'unknown',
  reachable: true,
  cellularGeneration: null,
  isConnectionExpensive: false,
});
