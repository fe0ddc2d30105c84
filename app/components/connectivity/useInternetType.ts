import { useContext } from 'react';
import { InternetReachabilityContext } from './InternetReachabilityContext';

export function useInternetType() {
  const { type, cellularGeneration } = useContext(InternetReachabilityContext);
  return { type, cellularGeneration };
}
