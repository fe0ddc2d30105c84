import { useMemo } from 'react';
import { InjectionContainer, type LookupOptions, type Token } from './InjectionContainer';

/** The service registered for a token; the same one at every render. */
export function useInjectable<Service>(token: Token<Service>, { scope, instanceId }: LookupOptions = {}): Service {
  return useMemo(() => InjectionContainer.resolve(token, { scope, instanceId }), [token, scope, instanceId]);
}
