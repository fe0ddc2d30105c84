/*
 * Makes the pinning service on first use and keeps it in a module variable. Its options come from
 * the caller, else from remote configuration, else from the built-in table.
 */
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { defaultPinningOptions, type PinningOptions } from 'app/config/tables/defaultPinningOptions';
import { SSLPinningAdapter } from './SSLPinningAdapter';
import { SSLPinningService } from './SSLPinningService';

let service: SSLPinningService | undefined;

function getDefaultOptions(): PinningOptions {
  return getRemoteConfigValue(RemoteConfigKeys.PinningOptions) || defaultPinningOptions;
}

/** The first call makes the run's one service and switches pinning on; later calls return it. */
function create(options?: PinningOptions): SSLPinningService {
  // Options passed to a later call have no effect.
  if (!service) {
    service = new SSLPinningService({ sslPinning: new SSLPinningAdapter(), options: options ?? getDefaultOptions() });
    // Not awaited, so the service is returned while pinning may still be starting.
    service.initialize();
  }
  return service;
}

export const SSLPinningFactory = { getDefaultOptions, create };
