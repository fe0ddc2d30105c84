/*
 * Checks the postal-code lookup over faked HTTP: the address it builds, its cache, its errors and
 * the choice of a provider by country. The first and last tests use the shared ZIPCodeService,
 * while the failing cases create a provider of their own, so that no address cached earlier can
 * answer for them.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { fakeHttp } from 'testing/fakeHttp';
import { BrazilZIPCodeProvider } from './BrazilZIPCodeProvider';
import { ZIPCodeService } from './ZIPCodeService';

const LOOKUP = '/postal/ws/01310100/json/';
/**
 * There is no `complemento` here, which is why the expected reference is ''.
 */
const found = {
  cep: '01310-100',
  logradouro: 'Avenida Paulista',
  bairro: 'Bela Vista',
  localidade: 'São Paulo',
  uf: 'SP',
  ibge: '3550308',
};

beforeEach(() => {
  jest.spyOn(LoggerService, 'debug').mockImplementation();
  jest
    .spyOn(ProfessionalSearchService, 'getCountryRegions')
    .mockResolvedValue([{ id: 25, code: 'SP', name: 'São Paulo' }]);
  fakeHttp.on('GET', LOOKUP, { json: found });
});

test('a code is looked up once however it is typed, without headers of the app', async () => {
  const address = await ZIPCodeService.getDataForCode('01310-100', 'br');

  expect(address).toEqual({
    code: '01310-100',
    localizedCountry: 'Brasil',
    street: 'Avenida Paulista',
    neighborhood: 'Bela Vista',
    city: 'São Paulo',
    province: { id: '25', code: 'SP', name: 'São Paulo' },
    reference: '',
    refCode: '3550308',
  });
  // toBe asks for the very same object, so an equal address from a second lookup would not pass.
  expect(await ZIPCodeService.getDataForCode('01310100', 'br')).toBe(address);
  // A single entry in the list also proves that a single request went out.
  expect(fakeHttp.requests().map(({ headers }) => headers)).toEqual([{}]);
});

test.each([
  [{ json: { erro: 'true' } }, 'CEP não existe'],
  [{ status: 503, statusText: 'Service Unavailable' }, 'Service Unavailable'],
])('%j fails with "%s" and is not remembered', async (answer, message) => {
  const provider = new BrazilZIPCodeProvider();
  fakeHttp.once('GET', LOOKUP, answer);
  await expect(provider.getDataForCode('01310100')).rejects.toThrow(message);
  // The failure used up the `once` answer, so this call succeeds only if it sends a new request.
  await expect(provider.getDataForCode('01310100')).resolves.toMatchObject({ city: 'São Paulo' });
});

test('another country has no provider, unless the default one is forced', () => {
  expect(ZIPCodeService.validateInput('01310-100', 'pt')).toBeUndefined();
  expect(ZIPCodeService.validateInput('01310-100', 'pt', true)).toBe(true);
  expect(ZIPCodeService.validateInput('01310-10')).toBe(false);
});
