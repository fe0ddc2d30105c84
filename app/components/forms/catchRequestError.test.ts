import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { catchRequestError } from './catchRequestError';

const refusal = (body: object) => new HttpRequestError('BadRequest', '/profile', 'PUT', 400, JSON.stringify(body));

test('the check before a sign-up adds an error for the CPF, and later refusals keep that error', () => {
  const reason = { errorCode: 'DuplicateClientFiscalId', accountEmail: 'a***@exemplo.com.br' };
  const prevErrors = catchRequestError({
    requestData: { fiscalId: '11144477735' },
    signupPreCheck: { available: false, recoveryAvailable: true, reason },
  });
  expect(prevErrors.DuplicateClientFiscalId).toEqual({
    message: expect.stringContaining('CPF'),
    fiscalId: '111.444.777-35',
    accountEmail: reason.accountEmail,
    recoveryAvailable: true,
    data: {},
  });

  const requestData = { foreignFiscalInformation: { country: 'PT', foreignFiscalId: '123' } };
  const error = refusal({ message: 'DuplicateClientForeignFiscalId', messageI18n: 'Já existe' });
  expect(catchRequestError({ prevErrors, error, requestData })).toEqual({
    ...prevErrors,
    DuplicateClientForeignFiscalId: { message: 'Já existe', country: 'PT', foreignFiscalId: '123' },
  });
  expect(catchRequestError({ prevErrors, error: refusal({ message: 'Other' }), requestData })).toBe(prevErrors);
});
