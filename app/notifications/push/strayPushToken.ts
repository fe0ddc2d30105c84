import { LoggerService } from 'app/config/logging/LoggerService';
import { network } from 'app/platform/network';
import { pushToken } from 'app/platform/pushToken';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { oneAtATime } from 'app/utils/oneAtATime';
import { pushRecord } from './pushRecord';

const mark = pushRecord(AsyncStorageKeys.StrayPushToken);
const inTurn = oneAtATime();

async function discardIfStray(): Promise<void> {
  if (!(await mark.read()) || !(await network.fetch()).reachable) return;
  await pushToken.discard();
  await mark.write('');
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
  report: (): Promise<void> => mark.write('true').finally(tryToDiscard),
};
