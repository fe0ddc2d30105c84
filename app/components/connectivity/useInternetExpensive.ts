import { useContext } from 'react';
import { InternetReachabilityContext } from './InternetReachabilityContext';

export function useInternetExpensive(): boolean {
  return useContext(InternetReachabilityContext).isConnectionExpensive;
}
