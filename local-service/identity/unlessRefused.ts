import { IdentityError } from './IdentityError';

/** `undefined` when the emulator refuses the call; any other failure is thrown. */
export function unlessRefused<T>(call: Promise<T>): Promise<T | undefined> {
  return call.catch((error: unknown) => {
    if (error instanceof IdentityError) return undefined;
    throw error;
  });
}
