import type { InjectionToken } from './InjectionToken';

/** An abstract class can stand for its own implementations. */
export type Token<Service> = InjectionToken<Service> | (abstract new (...args: never[]) => Service);

type Provider<Service> =
  | { token: Token<Service>; useValue: NoInfer<Service> }
  | { token: Token<Service>; useClass: new () => NoInfer<Service> };

export interface LookupOptions {
  /** "transient" gives an instance apart from the shared one: one for each `instanceId`, or a new one without an id. */
  scope?: 'singleton' | 'transient';
  instanceId?: string;
}

interface Registration {
  provider: Provider<unknown>;
  /** By instance id; the shared instance has none. */
  instances: Map<string | undefined, unknown>;
}

const registrations = new Map<Token<unknown>, Registration>();

export const InjectionContainer = {
  /** Classes are instantiated at their first lookup. Registering a token again replaces what it had. */
  register<Services extends unknown[]>(providers: { [Index in keyof Services]: Provider<Services[Index]> }): void {
    for (const provider of providers) registrations.set(provider.token, { provider, instances: new Map() });
  },

  resolve<Service>(token: Token<Service>, options: LookupOptions = {}): Service {
    const registration = registrations.get(token);
    if (!registration) throw new Error(`Nothing is registered for ${token.name}`);
    return instanceOf(registration, options) as Service;
  },
};

function instanceOf({ provider, instances }: Registration, { scope, instanceId }: LookupOptions): unknown {
  if ('useValue' in provider) return provider.useValue;
  if (scope === 'transient' && instanceId === undefined) return new provider.useClass();
  const key = scope === 'transient' ? instanceId : undefined;
  if (!instances.has(key)) instances.set(key, new provider.useClass());
  return instances.get(key);
}
