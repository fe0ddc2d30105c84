import { filterTabRoutes } from './tabRoutes';

const term = (name: string) => ({ id: name, taxonomyId: name, name });
const groups = [
  { ...term('Emoções'), children: ['Solidão', 'Medo'].map(term) },
  { ...term('Relações'), children: ['Família', 'Separação'].map(term) },
];

test.each([
  ['no keyword', '', 0, 0, ['Família', 'Medo', 'Separação', 'Solidão']],
  ['capitals, spaces and a missing accent', ' FAMILIA ', 0, 0, ['Família']],
  ['an accent too many, and one still waiting for its letter', 'méd~', 1, 1, ['Medo']],
  ['an emptied tab gives way to a group, not to all', 'sepa', 1, 2, ['Separação']],
  ['nothing found', 'xyz', 2, 0, []],
])('searching the themes: %s', (_case, keyword, before, after, names) => {
  const { routes, index } = filterTabRoutes(groups, before, keyword);
  expect(routes.map(({ key }) => key)).toEqual(['all', 'Emoções', 'Relações']);
  expect(index).toBe(after);
  expect(routes[index]?.children.map(({ name }) => name)).toEqual(names);
});
