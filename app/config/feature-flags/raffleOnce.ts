import { attempt } from 'app/config/logging/attempt';
import { storage } from 'app/platform/storage';
import { probabilityRaffle } from './probabilityRaffle';

// Flags of one raffle, and runs that overlap, must not each draw an outcome of their own.
const underWay = new Map<string, Promise<string>>();

/** The outcome that this device has stored under the key; drawn and stored when it has none. */
export function raffleOnce(key: string, weights: Record<string, number>): Promise<string> {
  const outcome = underWay.get(key) ?? readOrDraw(key, weights).finally(() => underWay.delete(key));
  underWay.set(key, outcome);
  return outcome;
}

async function readOrDraw(key: string, weights: Record<string, number>): Promise<string> {
  const stored = await storage.get(key);
  if (stored) return stored;
  const outcome = probabilityRaffle(weights);
  // A full storage must not take the flags away.
  await attempt('raffleOnce', () => storage.set(key, outcome));
  return outcome;
}
