import { BAD_REQUEST, INCOMPLETE_REQUEST } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoginFailure } from 'app/services/session/LoginFailure';
import { answerLoginFailure } from './answerLoginFailure';

const refused = (code: string) => new LoginFailure(BAD_REQUEST, code);

test.each([
  ['a wrong password', refused('auth/wrong-password'), false, /e\/ou senha/, false],
  ['a professional', refused('auth/no-access'), true, /^$/, true],
  ['too many tries, at the first failure', refused('auth/too-many-requests'), true, /muitas vezes/, true],
  ['too many tries, after a wrong password', refused('auth/too-many-requests'), false, /^$/, true],
  [
    'no connection, after a wrong password',
    new LoginFailure(INCOMPLETE_REQUEST, 'api/wrong-username'),
    false,
    /Erro na/,
    false,
  ],
])('how the person is told of %s', (_case, failure, expectsGeneral, toast, hasNotice) => {
  const refusal = answerLoginFailure(failure, expectsGeneral);
  expect(refusal.toast ?? '').toMatch(toast);
  expect(Boolean(refusal.notice)).toBe(hasNotice);
});
