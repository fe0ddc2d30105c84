import { hashtagsOf, readQuery } from './sectionQueries';

test.each([
  ['{"any":["sleep"]}', { any: ['sleep'] }],
  ['{"any":', undefined],
  ['{"any":"sleep"}', undefined],
  ['7', undefined],
])('the query %s of a link is read as %j', (text, expected) => {
  expect(readQuery(text)).toEqual(expected);
});

test.each([
  [{ all: [], any: ['sleep', 'work'] }, '#carreira #sono'],
  [{ all: ['sleep'], any: ['sleep', 'work'] }, ''],
  [{ any: ['sleep'] }, ''],
])('the hashtags of %j are "%s"', (query, expected) => {
  const filters = [
    { key: 'work', label: 'Carreira' },
    { key: 'family', label: 'Família' },
    { key: 'sleep', label: 'Sono' },
  ];
  expect(hashtagsOf(query, filters)).toBe(expected);
});
