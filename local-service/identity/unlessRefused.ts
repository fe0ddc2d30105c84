import { IdentityError } from './IdentityError';

/** Gives nothing when the emulator refuses the call; any other failure passes. */
export function unlessRefused<T>(call: Promise<T>): Promise<T | undefined> {
  return call.catch((error: unknown) => {
    if (error instanceof IdentityError) return undefined;
    throw error;
  });
}
