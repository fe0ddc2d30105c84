import { AuthenticationError } from 'app/components/auth/AuthenticationError';

/** For the `catch` of a guarded action: a visitor who leaves the sign-in has only changed their mind. */
export function ignoreClosedGate(error: unknown): void {
  if (!(error instanceof AuthenticationError)) throw error;
}
