import { isRecord } from 'app/utils/isRecord';
import { storedProfileToken } from './storedProfileToken';

/** Asks the main API for a new token, the way the calling client makes its requests. Gives the reply's body. */
type RequestToken = (context: { isLost: boolean }) => Promise<unknown>;

let current: Promise<string> | undefined;

/**
 * The credential of this installation, with or without an account. Without it, a visitor's diary and progress are lost.
 * Both clients take it from here, so that they can never hold two different ones.
 */
export const profileToken = {
  /** Callers share one load. After a failure the next caller tries again. */
  get(requestToken: RequestToken): Promise<string> {
    if (current) return current;
    const load: Promise<string> = loadToken(requestToken, () => current === load);
    current = load;
    load.catch(() => {
      if (current === load) current = undefined;
    });
    return load;
  },

  /** The held token stays in use until the new one has come. */
  async renew(requestToken: RequestToken): Promise<void> {
    const held = current;
    const token = tokenOf(await requestToken({ isLost: false }));
    if (current === held) await profileToken.replace(token);
  },

  async replace(token: string): Promise<void> {
    current = Promise.resolve(token);
    await storedProfileToken.write(token);
  },

  forget(): void {
    current = undefined;
  },
};

async function loadToken(requestToken: RequestToken, isStillWanted: () => boolean): Promise<string> {
  const { token: stored, isLost = false, isUnreadable } = await storedProfileToken.read();
  if (stored) return stored;
  const token = tokenOf(await requestToken({ isLost }));
  if (isStillWanted() && !isUnreadable) await storedProfileToken.write(token);
  return token;
}

function tokenOf(reply: unknown): string {
  if (!isRecord(reply) || typeof reply.token !== 'string' || reply.token === '') throw new Error('No token found');
  return reply.token;
}
