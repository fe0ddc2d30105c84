import type { ContextFlowMessage } from './ContextFlowMessage';
import { normalizeMessages } from './normalizeMessages';
import { withDates } from './withDates';

const DAYS = ['2030-03-04', '2030-03-05', '2030-03-06'];

test.each([
  ['the newest', [2]],
  ['one between others', [1]],
  ['the oldest', [0]],
  ['all', [0, 1, 2]],
])('a log in which %s lacks a date keeps its order', (_which, undated) => {
  const log = DAYS.map((day, id) => ({ id, createdAt: undated.includes(id) ? null : day }) as ContextFlowMessage);
  const dated = withDates(log);
  expect(normalizeMessages(dated).map(({ id }) => id)).toEqual([0, 1, 2]);
  expect(dated.every(({ createdAt }) => Date.parse(createdAt) > 0)).toBe(true);
});

test('a message without a date keeps its place in a log that begins with the newest message', () => {
  const log = [...DAYS].reverse().map((day, place) => ({ id: 2 - place, createdAt: place === 1 ? null : day }));
  expect(normalizeMessages(withDates(log as ContextFlowMessage[])).map(({ id }) => id)).toEqual([0, 1, 2]);
});
