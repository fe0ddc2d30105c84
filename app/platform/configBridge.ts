import { buildConfig } from './buildConfig';

/** The payment processor's publishable keys as JSON text: `getConfig` on Android, `getConstants` on iOS. */
interface ConfigBridge {
  getConfig?(): string;
  getConstants?(): string;
}

// The generated phone projects have no native module of our own, so the keys travel with the build's settings.
function readKeys(): string {
  const { STRIPE_KEY_BR, STRIPE_KEY_EUR } = buildConfig.entries();
  return JSON.stringify({ STRIPE_KEY_BR, STRIPE_KEY_EUR });
}

export const configBridge: ConfigBridge = { getConfig: readKeys, getConstants: readKeys };
