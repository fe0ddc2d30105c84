/*
 * Tests the rules of the rating sheet from the outside. Most cases walk through a sheet answer by
 * answer, so they exercise the table of rules, the processor and the sheet's moves together. The
 * others cover going back, joining the results of rules, the closing buttons and the short names.
 * The sample ratings build on one another, so a change to the first one reaches the cases that use
 * the rest.
 */
import type { PostSessionStep } from 'app/services/ratings/ratingSteps';
import type { SessionRating, SessionRatingAnswers, SessionRatingSheet } from 'app/services/ratings/SessionRating';
import { getFirstName, shortProfessionalName } from './names';
import { Processor } from './Processor';
import { parseCompletedParams } from './parseCompletedParams';
import type { Rule } from './RulesPostSessionRating';
import { afterAnswer, afterGoingBack, startSheet } from './sheetMoves';

const first = { isFirstSession: true, rated: false, totalScheduledSessions: 0 };
const later = { ...first, isFirstSession: false };
const rated = { ...later, rated: true };
const booked = { totalScheduledSessions: 2 };
const [bad, good, great] = [{ overall: 'bad' }, { overall: 'good' }, { overall: 'great' }] as const;
const helpful = { ratingReason: 'helpful' } as const;
const misbehavior = { ratingReason: 'misbehavior' } as const;
const other = { ratingReason: 'other' } as const;

/**
 * Feeds the answers in one at a time, each to the sheet that the previous move returned. Two
 * answers such as `[good, helpful]` thus lead from the first step to the third.
 */
const walk = (rating: SessionRating, answers: SessionRatingAnswers[], mayRepeat = false) =>
  answers.reduce<SessionRatingSheet>((sheet, answer) => afterAnswer(sheet, answer, mayRepeat), startSheet(rating));

// Each row gives a name, the rating, the answers, whether sessions may repeat, and the expected
// steps. Rows that expect `['completed']` alone are those where no rule matched and the list was
// replaced: a bad first session with a comment and a count of 0 is neither liked nor booked at
// position 3. The empty answer in "stars put off" shows that the public rating can be passed
// without stars.
test.each<[string, SessionRating, SessionRatingAnswers[], boolean, PostSessionStep[]]>([
  ['first, good, nothing booked', first, [good, helpful], false, ['overall', 'ratingReason', 'reschedule']],
  ['first, great, may repeat', first, [great, helpful], true, ['overall', 'ratingReason', 'recurring-schedule']],
  ['first, good, booked', { ...first, ...booked }, [good, other], true, ['overall', 'ratingReason', 'completed']],
  ['first, a bad match', first, [bad, { ratingReason: 'bad-match' }], true, ['overall', 'ratingReason', 'completed']],
  ['first, bad for another reason', first, [bad, other], false, ['overall', 'ratingReason', 'comment']],
  [
    'first, a comment, booked',
    { ...first, ...booked },
    [bad, misbehavior, { comment: 'x' }],
    false,
    ['overall', 'ratingReason', 'comment', 'completed'],
  ],
  ['first, a comment, nothing booked', first, [bad, misbehavior, { comment: 'x' }], true, ['completed']],
  ['later, bad', later, [bad, other], true, ['overall', 'ratingReason', 'completed']],
  ['later, good, no stars yet', later, [good], false, ['overall', 'public-rating']],
  ['later, stars', later, [good, { rating: 5 }], false, ['overall', 'public-rating', 'reschedule']],
  ['later, stars put off, may repeat', later, [good, {}], true, ['overall', 'public-rating', 'recurring-schedule']],
  ['rated, one booked', { ...rated, totalScheduledSessions: 1 }, [good], true, ['overall', 'completed']],
  ['rated, nothing booked', rated, [good], false, ['overall', 'reschedule']],
  ['rated, may repeat', rated, [good], true, ['overall', 'recurring-schedule']],
  ['rated, no count', { isFirstSession: false, rated: true }, [good], true, ['completed']],
])("the steps of a session's rating: %s", (_case, rating, answers, mayRepeat, steps) => {
  // Among the final steps in these rows, only these two are followed by another one.
  const isOver = !['comment', 'public-rating'].includes(steps.at(-1) ?? '');
  // Positions count from 0, so a list of three steps must stand at 2. `toMatchObject` leaves the
  // other fields of the sheet unchecked.
  expect(walk(rating, answers, mayRepeat)).toMatchObject({ steps, currentStep: steps.length - 1, lastStep: isOver });
});

test('going back clears the answers of the step that was shown; from a closing step nobody can go back', () => {
  // The walk ends on the comment step. Going back drops that step and clears its own answer only,
  // so the reason "other" is still there.
  const onReasons = afterGoingBack(walk(first, [bad, other]));
  expect(onReasons).toMatchObject({ steps: ['overall', 'ratingReason'], ratingReason: 'other' });
  // The second move back leaves the reasons step, which clears the reason to null but keeps the
  // overall answer.
  expect(afterGoingBack(onReasons)).toMatchObject({ currentStepName: 'overall', overall: 'bad', ratingReason: null });
  // Rescheduling is a closing step, so the sheet must stay where it is.
  expect(afterGoingBack(walk(rated, [good])).currentStepName).toBe('reschedule');
});

/**
 * Always holds in the cases below, because they are checked against `good`, which has an overall
 * answer.
 */
const holds: Rule = { type: 'matcher', key: 'overall', match: { comparison: 'exists' } };
/**
 * The same condition turned around, so it fails on the same data.
 */
const fails: Rule = { ...holds, negate: true };

// The third row pins the order of joining: (true or false) and false gives false, whereas reading
// "and" first would give true. The last row shows that the combiner of a first rule is not used.
test.each<[string, Rule[], boolean]>([
  ['no rules', [], false],
  ['false or true', [fails, { ...holds, combiner: 'OR' }], true],
  ['true or false, and false', [holds, { ...fails, combiner: 'OR' }, fails], false],
  ['a first rule joins nothing', [{ ...fails, combiner: 'OR' }], false],
])('joining the results of rules: %s', (_case, rules, expected) => {
  expect(Processor.processConfig(rules, good)).toBe(expected);
});

// The third column is undefined where the page has just one button.
test.each<[SessionRatingAnswers, string, string | undefined]>([
  [{ ...bad, ratingReason: 'technical-issues' }, 'schedule-session', 'find-specialist'],
  [{ ...bad, ...misbehavior }, 'orlin', 'find-specialist'],
  [{ ...bad, ...other }, 'close', undefined],
  [good, 'close', undefined],
])('the thanks for %j offer %s and %s', (answers, primary, secondary) => {
  const { primaryButton, secondaryButton } = parseCompletedParams(answers);
  // The optional access is needed for the rows that end with the close button alone.
  expect([primaryButton.action, secondaryButton?.action]).toEqual([primary, secondary]);
});

test('names are shortened', () => {
  // "Dra." has four characters, so the second word joins it, while "Luana" has five and stands
  // alone. "Alex" is short too, but has no second word to add. Absent names give an empty string.
  const names = ['Dra. Helena Martins', 'Luana Prado', 'Alex', undefined, null];
  expect(names.map(shortProfessionalName)).toEqual(['Dra. Helena', 'Luana', 'Alex', '', '']);
  // The first name is also brought to sentence case, which `shortProfessionalName` does not do.
  expect(getFirstName('ANA Ribeiro')).toBe('Ana');
});
