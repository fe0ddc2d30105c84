import { decodeJwt } from './decodeJwt';

test('reads claims with accents from the address-safe alphabet', () => {
  const claims = { profileId: 7, name: 'João ???>>>' };
  expect(decodeJwt(`head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.`)).toEqual(claims);
});

test.each(['plain', 'a.%%%.c', `a.${btoa('12')}.c`])('refuses "%s"', (token) => {
  expect(() => decodeJwt(token)).toThrow('Invalid token');
});
