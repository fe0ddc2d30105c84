import { reasonsOutcome } from './reasonsOutcome';

const search = (topics: string) => ({ route: 'search-professional', params: { params: { typeComplaints: topics } } });
const openFilter = {
  route: 'search-professional-filter',
  params: { params: { withOpenedFilter: '"typeComplaints"' } },
};

test.each([
  ['the search gets every topic, analytics three', ['d', 'a', 'c', 'b'], ['d', 'a', 'c'], search('["d","a","c","b"]')],
  ['a topic wins over the other answers', ['another-option', 'a', 'not-sure'], ['a'], search('["a"]')],
  ['another subject wins over not being sure', ['not-sure', 'another-option'], ['another-option'], openFilter],
  ['not being sure leads home', ['not-sure'], ['not-sure'], undefined],
  ['so does nothing', [], [], undefined],
])('%s', (_case, chosen, reasons, destination) => {
  expect(reasonsOutcome(chosen)).toEqual({ reasons, destination });
});
