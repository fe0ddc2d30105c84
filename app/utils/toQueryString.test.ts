import { toQueryString } from './toQueryString';

test('encodes values, repeats lists and leaves out what is absent', () => {
  expect(toQueryString({ q: 'a&b c', id: [1, 2], page: 0, none: null, absent: undefined })).toBe(
    'q=a%26b%20c&id=1&id=2&page=0',
  );
});
