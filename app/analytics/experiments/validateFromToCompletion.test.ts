import { validateFromToCompletion } from './validateFromToCompletion';

test.each([
  ['search_screen', true],
  ['journey-triage-result', true],
  ['SEARCH_SCREEN', false],
  ['my_sessions', false],
  [undefined, false],
])('a booking from %s is the goal: %s', (from, expected) => {
  expect(validateFromToCompletion(from)).toBe(expected);
});
