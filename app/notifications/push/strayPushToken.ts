import { LoggerService } from 'app/config/logging/LoggerService';
import { network } from 'app/platform/network';
import { pushToken } from 'app/platform/pushToken';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { oneAtATime } from 'app/utils/oneAtATime';

const KEY = AsyncStorageKeys.StrayPushToken;
const inTurn = oneAtATime();

async function discardIfStray(): Promise<void> {
  if (!(await storage.get(KEY)) || !(await network.fetch()).reachable) return;
  await pushToken.discard();
  await storage.remove(KEY);
}

function tryToDiscard(): void {
  inTurn(discardIfStray).catch((error) => LoggerService.error(error, { scope: 'strayPushToken' }));
}

/**
 * A token that a server still holds for somebody who has signed out would bring their messages to this phone.
 * Nobody can withdraw it any more, so the phone gives it up as soon as it is connected.
 */
export const strayPushToken = {
  watch(): void {
    network.subscribe(({ reachable }) => reachable && tryToDiscard());
  },

  /** Call it when a token could not be withdrawn. */
  async report(): Promise<void> {
    await storage.set(KEY, 'true');
    tryToDiscard();
  },
};
