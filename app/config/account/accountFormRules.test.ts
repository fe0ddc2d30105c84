import { EMAIL_REGEX } from './accountFormRules';

test.each([
  ['ana.souza+app@exemplo.com.br', true],
  ['"ana souza"@[10.0.0.1]', true],
  ['ana..souza@exemplo.com', false],
  ['.ana@exemplo.com', false],
  ['ana souza@exemplo.com', false],
  ['ana@exemplo.c', false],
  ['ana@exemplo', false],
])('%s is an e-mail address: %s', (text, isValid) => {
  expect(EMAIL_REGEX.test(text)).toBe(isValid);
});
