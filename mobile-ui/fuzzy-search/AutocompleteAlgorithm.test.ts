/*
 * Pins down the ranking, the typo hits and the highlighting by searching short lists of names, and
 * checks the edit distance on its own. Hits are compared as one string of names and scores, so
 * both order and points count.
 */
import { AutocompleteAlgorithm } from './AutocompleteAlgorithm';
import { LevenshteinAlgorithm } from './LevenshteinAlgorithm';

/**
 * Without a tolerance the constructor's default of 3 applies.
 */
function search(query: string, names: string[], tolerance?: number) {
  const items = names.map((name) => ({ name }));
  return new AutocompleteAlgorithm(items, 'name', tolerance).search(query);
}

// For "reino unido" the first word earns 2 + 0.5 + 0.5 + 1 = 4 and the second, which does not open
// the query, 3.5: together 7.5. A typo hit one edit away gets (4 - 1) / 4 = 0.75.
test.each([
  ['a match at the start of a word beats one inside', 'bra', ['Gibraltar', 'Brasil'], 'Brasil 3, Gibraltar 2.5'],
  ['several words add up', 'reino unido', ['Estados Unidos', 'Reino Unido'], 'Reino Unido 7.5, Estados Unidos 2.5'],
  ['misspelt hits come after exact ones', 'brasl', ['Brasil', 'Xbraslx'], 'Xbraslx 2.5, Brasil 0.75'],
  ['tied exact hits: the shorter first, then in reverse order', 'a', ['ab', 'abc', 'ac'], 'ac 3, ab 3, abc 3'],
  ['tied misspelt hits keep their order', 'abx', ['abc', 'abd'], 'abc 0.75, abd 0.75'],
  ['misspelt hits end before one with two more edits', 'abcd', ['abcx', 'axyz'], 'abcx 0.75'],
  ['misspelt hits may each have one more edit', 'abcd', ['axyz', 'abcx', 'abxy'], 'abcx 0.75, abxy 0.5, axyz 0.25'],
  ['four misspelt hits at most', 'ax', ['ab', 'ac', 'ad', 'ae', 'af'], 'ac 0.75, ad 0.75, ae 0.75, af 0.75'],
  ['accents need not be typed', 'africa', ['Bélgica', 'África do Sul'], 'África do Sul 4'],
  ['a wrong accent still finds the word', 'perú', ['Peru'], 'Peru 4'],
  ['a missing accent is no misspelling', 'japau', ['Japão'], 'Japão 0.75'],
  ['no query lists all in order', '', ['b', 'a'], 'b Infinity, a Infinity'],
])('%s', (_case, query, names, expected) => {
  const hits = search(query, names).map(({ name, score }) => `${name} ${score}`);
  expect(hits.join(', ')).toBe(expected);
});

test('a tolerance of 0 finds no typos', () => {
  expect(search('brasl', ['Brasil'], 0)).toEqual([]);
});

// Square brackets mark the highlighted pieces. In the second case "a" is tried before "ab" at each
// position, so only the single letters are marked.
test.each([
  ['bra', 'Brasil', '[Bra]sil'],
  ['a ab', 'abacate', '[a]b[a]c[a]te'],
  ['( .', 'Cocos (Keeling)', 'Cocos [(]Keeling)'],
  ['sao PRINC', 'São Tomé e Príncipe', '[São] Tomé e [Prínc]ipe'],
  ['  ', 'Irã', 'Irã'],
])('highlights "%s" in %s', (query, name, expected) => {
  const pieces = search(query, [name])[0]?.highlights.map(({ text, highlighted }) =>
    highlighted ? `[${text}]` : text,
  );
  expect(pieces?.join('')).toBe(expected);
});

// The empty list and the maximum of 3 play no part here: the distance is exact even beyond it, as
// the 5 shows.
test.each([
  ['same', 'same', 0],
  ['', 'abc', 3],
  ['kitten', 'sitting', 3],
  ['aaa', 'aa', 1],
  ['ab', 'ba', 2],
  ['portugal', 'paraguai', 5],
])('the distance of "%s" and "%s" is %d', (first, second, distance) => {
  expect(new LevenshteinAlgorithm([], 'name', 3).getDistance(first, second)).toBe(distance);
});
