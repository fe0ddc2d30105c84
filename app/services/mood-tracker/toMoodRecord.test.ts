/*
 * Checks which gaps in a mood record are filled and which make it unreadable. Each case overrides
 * fields of `whole` and names only the differences it expects, so {} stands for a result equal to
 * `whole`.
 */
import { toMoodRecord } from './toMoodRecord';

const emotion = { taxonomyId: 'emotion:calm', name: 'Calma', icon: 'calm.png' };
const whole = {
  id: 1,
  emotion,
  reasons: [{ name: 'Sono' }],
  createdDate: '2030-03-05T12:00:00Z',
  targetDate: '2030-03-04T12:00:00Z',
};

test.each([
  ['whole', {}, {}],
  ['without reasons', { reasons: null }, { reasons: [] }],
  ['with a nameless reason', { reasons: [{ name: null }, { name: 'Sono' }] }, {}],
  ['without a picture', { emotion: { ...emotion, icon: null } }, { emotion: { ...emotion, icon: '' } }],
  ['without the day it is about', { targetDate: null }, { targetDate: whole.createdDate }],
  ['without dates', { targetDate: null, createdDate: null }, { targetDate: '2030-03-06', createdDate: '2030-03-06' }],
])('a record %s is read', (_case, fields, expected) => {
  // The day given here differs from both dates of `whole`, so it shows up only where the fallback
  // was used.
  expect(toMoodRecord({ ...whole, ...fields }, '2030-03-06')).toEqual({ ...whole, ...expected });
});

test.each([null, { ...whole, emotion: null }, { ...whole, emotion: { name: null } }])('%j is no record', (record) => {
  expect(toMoodRecord(record, '2030-03-06')).toBeUndefined();
});
