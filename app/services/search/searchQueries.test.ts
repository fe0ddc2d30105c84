import { toReasonsQuery, toSearchQuery } from './searchQueries';

const EMPTY_LISTS = {
  complaints: '[]',
  genders: '[]',
  types: '[]',
  specialties: '[]',
  categories: '[]',
  spokenLanguages: '[]',
  ethnicities: '[]',
};
const PLAIN = { country: 'br', limit: 10, skip: 0, onlyCount: false, ...EMPTY_LISTS };

test.each([
  ['only a country', {}, {}],
  [
    'what is off or empty',
    { isOnline: false, hasVideo: false, tags: [], subscriptionId: null, specificTags: false },
    { specificTags: false },
  ],
  [
    'lists and flags',
    { ageRange: [2], complaintIds: ['luto'], isOnline: true },
    { ageRange: '[2]', complaints: '["luto"]', isOnline: true },
  ],
  [
    'a specialty',
    { specialties: [4], sort: 'rating' as const, specificTags: true },
    { specialties: '[4]', sort: 'score', specificTags: false },
  ],
])('the query for %s', (_case, args, differences) => {
  expect(toSearchQuery({ country: 'BR', ...args })).toStrictEqual({ ...PLAIN, ...differences });
});

test('a search by reasons asks for the three best matches', () => {
  expect(toReasonsQuery({ country: 'BR', complaintsIds: [1] })).toStrictEqual({
    country: 'br',
    limit: 3,
    complaints: '[1]',
    sort: 'score',
    specificTags: false,
  });
});
