import { Environment } from 'app/config/environment/Environment';

/** The pins by host name. */
export type PinningOptions = Record<string, { includeSubdomains: boolean; publicKeyHashes: string[] }>;

const { PINNED_HOST, PINNED_KEY_HASHES } = Environment;

export const defaultPinningOptions: PinningOptions =
  PINNED_HOST && PINNED_KEY_HASHES
    ? { [PINNED_HOST]: { includeSubdomains: true, publicKeyHashes: PINNED_KEY_HASHES.split(',') } }
    : {};
