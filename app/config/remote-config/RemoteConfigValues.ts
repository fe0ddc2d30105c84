import type { RemoteConfigKey } from './RemoteConfigKeys';
import type { remoteConfigDefaultValues } from './remoteConfigDefaultValues';

/** A value has the type of its key's built-in default; that of a key which only the service holds is unknown. */
export type RemoteConfigValue<Key extends string> = Key extends RemoteConfigKey
  ? (typeof remoteConfigDefaultValues)[Key]
  : unknown;

type CamelCase<Text extends string> = Text extends `${infer Head}_${infer Tail}`
  ? Tail extends `${number}${string}`
    ? `${Head}_${CamelCase<Tail>}`
    : `${Head}${Capitalize<CamelCase<Tail>>}`
  : Text;

/** Several values at once: "DASHBOARD_ORDER" is the member `dashboardOrder`. */
export type RemoteConfigValues<Key extends string> = {
  [Each in Key as CamelCase<Lowercase<Each>>]: RemoteConfigValue<Each>;
};
