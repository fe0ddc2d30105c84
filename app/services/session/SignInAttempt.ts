/** A sign-in of any kind, from the press until its session is complete. */
export interface SignInAttempt {
  /** It can no longer be dropped, only signed out. */
  hasSession?: boolean;
  /** Nobody waits for its outcome any more. */
  isLeft?: boolean;
}

/** Somebody has left the sign-in, begun another one or signed out before it was complete. */
export class SignInEnded extends Error {
  constructor(readonly isLeft = false) {
    super('The sign-in ended before it was complete');
  }
}
