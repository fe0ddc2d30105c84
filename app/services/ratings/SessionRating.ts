import type { Identifier } from 'app/services/Identifier';
import type { OverallReaction, RatingReason } from './ratingAnswers';
import type { PostSessionStep } from './ratingSteps';

/** The last session that the user may rate. Every field is absent when there is none. */
export interface SessionRating {
  sessionId?: Identifier;
  sessionDate?: string;
  professional?: { id: Identifier; name: string; slug: string; avatar?: string };
  isFirstSession?: boolean;
  totalScheduledSessions?: number;
  /** The professional already has this person's public rating. */
  rated?: boolean;
  /** The questions about this session have all been answered. */
  completed?: boolean;
  /** The session may be rated now. The server decides it. */
  canRateSessionAfter15Minutes?: boolean;
}

export interface SessionRatingAnswers {
  overall?: OverallReaction | null;
  ratingReason?: RatingReason | null;
  /** 1 to 5. */
  rating?: number | null;
  comment?: string | null;
}

/** What the rating sheet holds while it is open. */
export interface SessionRatingSheet extends SessionRating, SessionRatingAnswers {
  /** The steps shown so far. */
  steps: PostSessionStep[];
  currentStep: number;
  currentStepName?: PostSessionStep;
  /** The last of `steps` is a terminal one. */
  lastStep?: boolean;
  isRecurrenceAllowed?: boolean;
  trackingFrom?: string;
}

/** The body of each post. What was not answered is left out. */
export interface SessionRatingInput {
  overall?: OverallReaction;
  rating?: number;
  comment?: string;
  firstSession: boolean;
  badRatingReason?: RatingReason;
  goodRatingReason?: RatingReason;
  isComplete: boolean;
}
