import type { Identifier } from 'app/services/Identifier';

/** The last session that the user may rate. */
export interface SessionRating {
  sessionId: Identifier;
  completed?: boolean;
  rated?: boolean;
  canRateSessionAfter15Minutes?: boolean;
}
