import { randomUUID } from 'node:crypto';
import { MINUTE_MS } from './durations';

/** How many wrong tries are forgiven. After the last of them the app announces one more try. */
const MAX_TRIES = 3;
const BLOCK_MS = 30 * MINUTE_MS;

export interface IRecovery {
  id: string;
  status: 'valid' | 'invalid' | 'blocked';
  tries: number;
  maxTries: number;
  blockedUntil?: Date;
  newEmail: string;
  /** The user's last sign-in before the identity check. */
  formerLoginAt?: string;
}

/** The recovery after one more identity check. A fourth wrong try in a row blocks all tries for half an hour. */
export function advanceRecovery(
  former: IRecovery | undefined,
  { isMatch, newEmail }: { isMatch: boolean; newEmail: string },
  now: Date,
): IRecovery {
  if (former?.blockedUntil && former.blockedUntil > now) return former;
  const tries = (former?.status === 'invalid' ? former.tries : 0) + 1;
  const recovery = { id: randomUUID(), tries, maxTries: MAX_TRIES, newEmail };
  if (isMatch) return { ...recovery, status: 'valid' };
  if (tries <= MAX_TRIES) return { ...recovery, status: 'invalid' };
  return { ...recovery, status: 'blocked', blockedUntil: new Date(now.getTime() + BLOCK_MS) };
}
