export interface FeatureFlagRule {
  /** "platform", "version", "presets" or "store-data". Each reads its own fields below. */
  type: string;
  negate?: boolean;
  /** Joins this rule with the next one. Anything but "OR" means "AND". */
  combiner?: string;

  platforms?: string[];

  /** The lowest and the highest app version for which the rule holds. */
  min?: string;
  max?: string;
  versions?: string[];

  /** All of them must hold. */
  presets?: string[];

  /** Where the value lies in the store, such as "account.session.data". Without `value`, any truthy one will do. */
  path?: string;
  value?: unknown;
}

export interface FeatureFlagDefinition {
  defaultValue?: boolean;
  rules?: FeatureFlagRule[];
  /** Turns the flag on for `cut` per cent of the devices that have it off. */
  canary?: { identifier: string; cut: number };
  /** Decides the flag alone; the two numbers are the weights of off and on. */
  ABTest?: { identifier: string; baseline: number; alternative: number };
}

export type EnvironmentRulesSet = Partial<Record<'production' | 'staging' | 'development', FeatureFlagDefinition>>;

export interface FeatureFlagsConfig {
  presets?: Record<string, FeatureFlagDefinition | EnvironmentRulesSet>;
  flags?: Record<string, FeatureFlagDefinition>;
}

export type FlagMap = Record<string, boolean>;

/** All that the flags need of the state store, which this folder must not import. */
export interface WatchedStore {
  getState(): unknown;
  subscribe(listener: () => void): () => void;
}
