/*
 * Holds the table that decides which step of the rating sheet comes next, and the answers that
 * belong to each step. `Processor` looks at the rows whose position equals the number of steps so
 * far and takes the first one whose rules hold. The order of the rows therefore matters: the last
 * row for position 2 asks only for an overall answer, so it must stay below the more exact ones.
 * The constants in between give names to the conditions that the rows share.
 */
import { BadRatingTypes, OverallReactionTypes } from 'app/services/ratings/ratingAnswers';
import { type PostSessionStep, PostSessionStepTypes } from 'app/services/ratings/ratingSteps';
import type { SessionRatingAnswers, SessionRatingSheet } from 'app/services/ratings/SessionRating';
import { ComparisonTypes, type Match } from './DataMatcher';

export interface Rule {
  type: 'matcher';
  key: keyof SessionRatingSheet;
  match: Match;
  /** How it joins the result of the rules before it. "AND" when absent. */
  combiner?: 'AND' | 'OR';
  /**
   * Turns the result around: with `exists`, the rule then holds for null and undefined.
   */
  negate?: boolean;
}

interface Candidate {
  /** The position, from 0, at which it may be chosen. */
  step: number;
  name: PostSessionStep;
  rules?: Rule[];
}

const { Equal, Includes, NotIncludes, Exists, Bigger, BiggerEqual } = ComparisonTypes;
const { Overall, Reason, PublicRating, Comment, Reschedule, RecurringSchedule, Completed } = PostSessionStepTypes;
const { Bad, Good, Great } = OverallReactionTypes;
const { Misbehavior, Other } = BadRatingTypes;

/**
 * None of these helpers sets `combiner` or `negate`, so all the rules in a row of the table must
 * hold together.
 */
const rule = (key: Rule['key'], match: Match): Rule => ({ type: 'matcher', key, match });
const is = (key: Rule['key'], value: unknown) => rule(key, { comparison: Equal, value });
const isOneOf = (key: Rule['key'], ...values: unknown[]) => rule(key, { comparison: Includes, values });

const liked = isOneOf('overall', Good, Great);
const disliked = is('overall', Bad);
const first = is('isFirstSession', true);
/**
 * Asks for a real false. If `isFirstSession` is absent, neither this nor `first` holds, and no row
 * for position 1 can match.
 */
const later = is('isFirstSession', false);
/**
 * Holds as well when no reason was given.
 */
const notMisbehavior = rule('ratingReason', { comparison: NotIncludes, values: [Misbehavior] });
const hasCount = rule('totalScheduledSessions', { comparison: Exists });
/**
 * An absent count is not 0. A later session that is liked and already rated, but has no count,
 * matches no row at position 1, and the sheet goes straight to its closing step.
 */
const noneBooked = is('totalScheduledSessions', 0);
/**
 * For whole numbers this draws the same line as "bigger than 0" in the last row. After a bad first
 * session with a comment, a count of 2 adds the closing step there, while 0 matches nothing and
 * the list is replaced.
 */
const atLeastOneBooked = rule('totalScheduledSessions', { comparison: BiggerEqual, value: 1 });
/**
 * If the flag is absent, neither this nor `mayNotRepeat` holds, so neither scheduling step can be
 * chosen.
 */
const mayRepeat = is('isRecurrenceAllowed', true);
const mayNotRepeat = is('isRecurrenceAllowed', false);

/** Of the candidates for a position, the first whose rules hold is the next step. */
export const RulesPostSessionRating: readonly Candidate[] = [
  { step: 0, name: Overall },

  { step: 1, name: Reason, rules: [isOneOf('overall', Bad, Good, Great), first] },
  { step: 1, name: Reason, rules: [disliked, later] },
  { step: 1, name: PublicRating, rules: [liked, later, is('rated', false)] },
  { step: 1, name: Completed, rules: [liked, later, atLeastOneBooked, is('rated', true)] },
  { step: 1, name: Reschedule, rules: [liked, later, hasCount, noneBooked, mayNotRepeat] },
  { step: 1, name: RecurringSchedule, rules: [liked, later, hasCount, noneBooked, mayRepeat] },

  { step: 2, name: Comment, rules: [disliked, isOneOf('ratingReason', Misbehavior, Other), first] },
  { step: 2, name: Completed, rules: [disliked, notMisbehavior, first] },
  { step: 2, name: Reschedule, rules: [liked, noneBooked, mayNotRepeat] },
  { step: 2, name: RecurringSchedule, rules: [liked, noneBooked, mayRepeat] },
  { step: 2, name: Completed, rules: [rule('overall', { comparison: Exists })] },

  { step: 3, name: Reschedule, rules: [liked, noneBooked, mayNotRepeat] },
  { step: 3, name: RecurringSchedule, rules: [liked, noneBooked, mayRepeat] },
  { step: 3, name: Completed, rules: [rule('totalScheduledSessions', { comparison: Bigger, value: 0 })] },
];

/** The answers that each step writes, and that going back from it clears. */
export const KeysBySteps: Partial<Record<PostSessionStep, (keyof SessionRatingAnswers)[]>> = {
  [Overall]: ['overall'],
  [PublicRating]: ['rating', 'comment'],
  [Comment]: ['comment'],
  [Reason]: ['ratingReason'],
};
