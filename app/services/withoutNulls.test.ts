import { withoutNulls } from './withoutNulls';

test.each([
  ['a member', { id: 1, title: null }, { id: 1 }],
  ['a member in depth', { author: { name: 'Ana', photo: null } }, { author: { name: 'Ana' } }],
  ['an entry of a list', [{ id: 1 }, null], [{ id: 1 }]],
  ['nothing else', { zero: 0, no: false, empty: '', none: [] }, { zero: 0, no: false, empty: '', none: [] }],
  ['not the reply itself', null, null],
])('takes out %s', (_what, reply, expected) => {
  expect(withoutNulls<unknown>(reply)).toStrictEqual(expected);
});
