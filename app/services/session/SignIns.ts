import { LoggerService } from 'app/config/logging/LoggerService';
import { type IdentityUser, identity } from 'app/platform/identity';
import { oneAtATime } from 'app/utils/oneAtATime';
import { admitUser } from './admitUser';
import type { SessionUser } from './SessionUser';

/** A sign-in of any kind, from the press until its session is complete. */
export interface SignInAttempt {
  /** Aborts the request to the identity provider. */
  readonly request: AbortController;
  /** The identity provider now has another user than before the attempt. */
  hasEntered?: boolean;
  /** The session has begun: the attempt can no longer be dropped, only signed out. */
  hasSession?: boolean;
  /** The person has left the sign-in's screen, so nobody is told its outcome. */
  isLeft?: boolean;
}

export type AskProvider = (signal: AbortSignal) => Promise<IdentityUser>;

/** Somebody has left the sign-in, begun another one or signed out before it was complete. */
export class SignInEnded extends Error {
  constructor(readonly isLeft = false) {
    super('The sign-in ended before it was complete');
  }
}

/** The newest sign-in counts, however late an earlier one is answered. */
export class SignIns {
  private newest?: SignInAttempt;
  /** The identity provider keeps only the user of its latest answer, so it is asked about one sign-in at a time. */
  private readonly inTurn = oneAtATime();

  get isRunning(): boolean {
    return this.newest !== undefined;
  }

  /**
   * Every sign-in, sign-up and support login runs in here. One that is overtaken or left fails with `SignInEnded`, and
   * changes nothing.
   */
  async run<Result>(steps: (attempt: SignInAttempt) => Promise<Result>): Promise<Result> {
    void this.end();
    const attempt: SignInAttempt = { request: new AbortController() };
    this.newest = attempt;
    try {
      const result = await steps(attempt);
      this.expectNewest(attempt);
      return result;
    } catch (error) {
      this.expectNewest(attempt);
      throw error;
    } finally {
      if (this.newest === attempt) await this.end();
    }
  }

  /** Call it after every wait, before changing anything: it throws when the attempt was overtaken or left. */
  expectNewest(attempt: SignInAttempt): void {
    if (this.newest !== attempt) throw new SignInEnded(attempt.isLeft);
  }

  /** Lets the identity provider sign somebody in, and decides whether they may use this app. */
  authenticate(
    attempt: SignInAttempt,
    askProvider: AskProvider,
    conditions?: { needsPhone: boolean },
  ): Promise<SessionUser> {
    return this.inTurn(async () => {
      this.expectNewest(attempt);
      const former = await identity.current().catch(() => null);
      const user = await askProvider(attempt.request.signal);
      attempt.hasEntered = user.uid !== former?.uid;
      const admitted = await admitUser(user, conditions);
      this.expectNewest(attempt);
      return admitted;
    });
  }

  noteSession(): void {
    if (this.newest) this.newest.hasSession = true;
  }

  /** For a sign-in whose screen is left. Gives the attempt that was running: its session, if any, the caller ends. */
  leave(): SignInAttempt | undefined {
    const attempt = this.newest;
    if (attempt) attempt.isLeft = true;
    void this.end();
    return attempt;
  }

  /**
   * When an attempt ends without a session, its user leaves the identity provider again. Otherwise the requests of a
   * visitor, or of the user who is still signed in, would carry the wrong person's token.
   */
  private async end(): Promise<void> {
    const attempt = this.newest;
    this.newest = undefined;
    if (!attempt || attempt.hasSession) return;
    attempt.request.abort();
    await this.inTurn(async () => {
      if (attempt.hasEntered) await signOutOfIdentity();
    });
  }
}

/** Never fails. */
export async function signOutOfIdentity(): Promise<void> {
  try {
    await identity.signOut();
  } catch (error) {
    LoggerService.debug(error);
  }
}
