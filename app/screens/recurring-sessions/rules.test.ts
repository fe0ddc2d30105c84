import { deletionFeedback } from './deletion/deletionFeedback';
import { shouldUseDataFromParams, truncateObjectValues } from './sessionParams';

const params = { id: 1, professionalId: 2, professionalName: 'Helena', professionalPicture: 'h.png', day: 'hoje' };

test.each(Object.keys(params))('a link without %s leaves the choice to the server', (key) => {
  expect(shouldUseDataFromParams(params)).toBe(true);
  expect(shouldUseDataFromParams({ ...params, [key]: '' })).toBe(false);
});

test('`truncateObjectValues` shortens long texts, and does not change the object it was given', () => {
  expect(truncateObjectValues(Object.freeze({ id: 123456, picture: 'abcdef' }), 3)).toEqual({
    id: 123456,
    picture: 'abc',
  });
});

test.each([
  [false, {}, 'success', /continuam valendo/],
  [true, { canceledSessions: true }, 'success', /sessões canceladas/],
  [true, undefined, 'warning', /nem todas/],
  [true, { message: 'Do servidor' }, 'warning', /^Do servidor$/],
])('a deletion with cancelSessions %s and the answer %j is a %s', (cancelSessions, result, status, title) => {
  expect(deletionFeedback(cancelSessions, result)).toEqual({ status, title: expect.stringMatching(title) });
});
