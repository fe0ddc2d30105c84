import { ApiService } from './ApiService';

const api = new ApiService('https://api.test', 'customer/v1');
const base = 'https://api.test/customer/v1';

test.each([
  ['nothing', api.getPath(), base],
  ['empty segments are left out, 0 is not', api.getPath(['a', '', null, false, undefined, 0]), `${base}/a/0`],
  ['a segment stays one segment', api.getPath(['../x?y=1']), `${base}/..%2Fx%3Fy%3D1`],
  ['a value stays one value', api.getPath(['a'], { q: 'x&y=1', on: true }), `${base}/a?q=x%26y%3D1&on=true`],
  ['record, list and null', api.getPath({ r: { a: 1 }, l: [1, 2], n: null }), `${base}?r=%7B%22a%22%3A1%7D&l=1%2C2&n=`],
  ['an empty query', api.getPath(['a'], {}), `${base}/a`],
  ['no service path', new ApiService('https://api.test').getPath(['a']), 'https://api.test/a'],
])('building an address: %s', (_case, built, expected) => {
  expect(built).toBe(expected);
});
