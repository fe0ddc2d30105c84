import { toProfessional } from './toProfessional';

const helena = { id: 1, slug: 'helena-martins', displayName: 'Helena Martins' };
const sleep = { id: 7, name: 'Sono' };

test.each([
  [
    'nulls',
    { summary: null, location: { region: null }, featuredProfessional: { new: null } },
    { location: {}, featuredProfessional: {} },
  ],
  ['other values in place of lists', { tags: {}, complaints: null }, {}],
  ['a reason without a name', { complaints: [{ id: 8, name: null }, null, sleep] }, { complaints: [sleep] }],
  ['half a rating', { rating: { value: 4.9, total: null } }, { rating: { value: 4.9, total: 0 } }],
  ['education in words', { education: ['USP', null] }, { education: ['USP'] }],
])('somebody with %s is still shown', (_case, fields, expected) => {
  expect(toProfessional({ ...helena, ...fields })).toEqual({ ...helena, ...expected });
});

test.each([null, { ...helena, id: null }, { ...helena, displayName: null }])('%j names nobody', (record) => {
  expect(toProfessional(record)).toBeUndefined();
});
