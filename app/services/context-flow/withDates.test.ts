import type { ContextFlowMessage } from './ContextFlowMessage';
import { normalizeMessages } from './normalizeMessages';
import { withDates } from './withDates';

/** The newest first, as the server sends them. */
const log = (...dates: (string | null)[]) =>
  dates.map((createdAt, place) => ({ id: dates.length - place, createdAt }) as ContextFlowMessage);

test.each([
  ['the newest', [null, '2030-03-05', '2030-03-04']],
  ['one between others', ['2030-03-06', null, '2030-03-04']],
  ['the oldest', ['2030-03-06', '2030-03-05', 'soon']],
  ['all', [null, null, null]],
])('a log in which %s lacks a date keeps its order', (_which, dates) => {
  const dated = withDates(log(...dates));
  expect(normalizeMessages(dated).map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(dated.every(({ createdAt }) => Date.parse(createdAt) > 0)).toBe(true);
});
