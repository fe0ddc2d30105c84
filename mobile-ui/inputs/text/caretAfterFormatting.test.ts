import { caretAfterFormatting } from './caretAfterFormatting';

test.each([
  ['typing at the end', '1234|', '123.4|'],
  ['a digit that crosses a separator', '1239|.456', '123.9|45.6'],
  ['a deleted separator', '123|456', '123|.456'],
  ['a refused letter', '12x|3.456', '12|3.456'],
  ['the first digit deleted', '(|1) 98', '|(19) 8'],
])('the place of the caret after %s', (_case, typed, formatted) => {
  const plain = (text: string) => text.replace('|', '');
  expect(caretAfterFormatting(plain(typed), typed.indexOf('|'), plain(formatted))).toBe(formatted.indexOf('|'));
});
