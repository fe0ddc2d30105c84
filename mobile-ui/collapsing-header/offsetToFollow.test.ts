import { offsetToFollow } from './offsetToFollow';

test.each([
  ['the header is partly gone', 300, 50, 50],
  ['the header is gone, and this list is at its top', 0, 200, 120],
  ['both are beyond the header', 300, 200, undefined],
  ['the shown list has just hidden the header', 300, 119.7, undefined],
  ['the shown list is pulled past its top', 40, -30, 0],
])('where a list scrolls to when %s', (_case, own, shown, expected) =>
  expect(offsetToFollow(own, shown, 120)).toBe(expected),
);
