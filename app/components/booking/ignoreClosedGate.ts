import { AuthenticationError } from 'app/components/auth/AuthenticationError';

/** For the `catch` of a guarded action: a visitor who leaves the sign-in has changed their mind, which is no error. */
export function ignoreClosedGate(error: unknown): void {
  if (!(error instanceof AuthenticationError)) throw error;
}
