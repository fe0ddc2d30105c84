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
 * The chat's page gives this phone's token to the chat service, and only such a page could take it back from there. It
 * would go on bringing the messages of somebody who has signed out, so the phone gives it up as soon as it is connected.
 */
export const strayPushToken = {
  watch(): void {
    network.subscribe(({ reachable }) => reachable && tryToDiscard());
  },

  /** Call it at every sign-out. The next token comes through `pushToken.onRefresh`. */
  report: (): Promise<void> => mark.write('true').finally(tryToDiscard),
};
