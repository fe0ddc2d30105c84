import { useContext } from 'react';
import { InternetReachabilityContext } from './InternetReachabilityContext';

export function useInternetReachable(): boolean {
  return useContext(InternetReachabilityContext).reachable;
}
