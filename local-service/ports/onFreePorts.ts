import { randomInt } from 'node:crypto';
import { PortTakenError } from './PortTakenError';

/** Calls `start` with the first of ten ports in a row, and again with others when one turns out to be taken. */
export async function onFreePorts<T>(start: (firstPort: number) => Promise<T>, triesLeft = 5): Promise<T> {
  try {
    // Below the range that systems hand out to outgoing connections.
    return await start(randomInt(2000, 3200) * 10);
  } catch (error) {
    if (error instanceof PortTakenError && triesLeft > 1) return onFreePorts(start, triesLeft - 1);
    throw error;
  }
}
