import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoginFailure } from 'app/services/session/LoginFailure';
import { AuthenticationError } from './AuthenticationError';

const fromProvider = (code: string) => Object.assign(new Error('In English'), { code });
const fromServer = (body: object) => new HttpRequestError('BadRequest', '/profile', 'PUT', 400, JSON.stringify(body));

test.each([
  ['nothing', undefined, 'authUnknown', /#505/],
  ["an error's name", 'authQuotaExceeded', 'authQuotaExceeded', /enviar um SMS/],
  ['any other text', 'toString', 'authUnknown', /#505/],
  ['a code that spells its name', fromProvider('auth/too-many-requests'), 'authTooManyRequests', /bloqueado/],
  ['a code with a name of another spelling', fromProvider('auth/code-expired'), 'authSessionExpired', /expirado/],
  ['a code without a name', fromProvider('auth/something-new'), 'Error', /In English/],
  ['a refusal with a text', fromServer({ messageI18n: 'Telefone em uso' }), 'Error', /Telefone em uso/],
  ['a refusal without a text', fromServer({}), 'Error', /Status code: 400/],
  ['a refused sign-in', new LoginFailure('Unauthorized', 'auth/no-access'), 'Error', /Algo deu errado/],
  ['an object that is no error', { code: 'auth/no-access' }, 'Error', /Algo deu errado/],
])('the error made from %s', (_case, failure, name, message) => {
  const error = AuthenticationError.getByErrorCode(failure);
  expect(error).toMatchObject({ name, message: expect.stringMatching(message) });
  expect(error instanceof AuthenticationError).toBe(name !== 'Error');
});
