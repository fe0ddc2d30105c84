import { complaintsOf, isRecentSession } from './recommendationRules';

test.each([
  ['none', undefined, false],
  ['one to come', '2030-01-25T10:00', true],
  ['early on the fifteenth day back', '2030-01-05T00:10', true],
  ['late on the sixteenth', '2030-01-04T23:50', false],
])('a recent session: %s', (_case, day, expected) => {
  expect(isRecentSession(day, new Date('2030-01-20T12:00'), 15)).toBe(expected);
});

test('complaints follow the presets, each once', () => {
  const presets = [
    { id: 1, complaintsIds: ['a', 'b'] },
    { id: 2, complaintsIds: ['c'] },
    { id: 3, complaintsIds: ['b', 'd'] },
  ];
  expect(complaintsOf(presets, [3, 1])).toEqual(['a', 'b', 'd']);
});
