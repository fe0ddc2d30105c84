import { appActivity } from './appActivity';
import { network } from './network';

const FIRST_PAUSE_MS = 2_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

/**
 * Repeats a failed request for which the person has no "try again" to press. `ask` runs after a pause, again and again
 * until it gives true. The pauses grow; one ends early when the connection returns or the app comes back.
 */
export async function askUntilAnswered(ask: () => Promise<boolean>): Promise<void> {
  let pause = FIRST_PAUSE_MS;
  let endPause = () => {};
  const stopWatching = watchReturns(() => {
    pause = FIRST_PAUSE_MS;
    endPause();
  });

  try {
    do {
      await new Promise<void>((resolve) => {
        endPause = resolve;
        setTimeout(resolve, pause);
      });
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    } while (!(await ask()));
  } finally {
    stopWatching();
  }
}

function watchReturns(onReturn: () => void): () => void {
  let wasOffline = false;
  const stops = [
    appActivity.subscribe((activity) => activity === 'foreground' && onReturn()),
    network.subscribe(({ reachable }) => {
      if (reachable && wasOffline) onReturn();
      if (reachable !== null) wasOffline = !reachable;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
