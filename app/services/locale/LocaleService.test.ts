import { locale } from 'app/platform/locale';
import { LocaleService } from './LocaleService';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['529.982.247-25', undefined, true],
  ['52998224725', 'CPF', true],
  ['529.982.247-35', undefined, false],
  ['529.982.247-26', undefined, false],
  ['111.111.111-11', undefined, false],
  ['123.456.789-09', undefined, true],
  ['', undefined, false],
  ['11.222.333/0001-81', undefined, true],
  ['11.222.333/0001-82', undefined, false],
  ['11.222.333/0001-81', 'CPF', false],
  ['11222333000181', undefined, false],
  ['11222333000181', 'CNPJ', true],
  ['00000000000000', 'CNPJ', false],
])('"%s" as %s is valid: %s', (text, kind, isValid) => {
  expect(LocaleService.documentValidate(text, 'br', kind)).toBe(isValid);
});

test.each([
  ['529.982.247-25', 'br', undefined, '999.999.999-99*'],
  ['529.982.247-251', 'br', undefined, '99.999.999/9999-99'],
  ['529.982.247-251', 'br', 'CPF', '999.999.999-99'],
  ['5', 'pt', undefined, undefined],
])('the mask for "%s" in %s as %s', (text, country, kind, mask) => {
  expect(LocaleService.documentInputMask(text, country, kind)).toBe(mask);
});

test.each([
  ['52998224725', '529.982.247-25'],
  ['11222333000181', '11.222.333/0001-81'],
])('%s is written %s', (digits, written) => {
  expect(LocaleService.applyMask(digits)).toBe(written);
});

test.each([
  [{ price: 1234.5 }, 'R$ 1.234,50'],
  [{ price: 120, currency: 'brl', options: { maximumFractionDigits: 0 } }, 'R$ 120'],
  [{ price: 30, currency: 'EUR' }, '€ 30,00'],
])('%j is written %s', (price, written) => {
  expect(LocaleService.formatPrice(price).replace(/\s/g, ' ')).toBe(written);
});

test('a list of prices makes one formatter', () => {
  const make = jest.spyOn(Intl, 'NumberFormat');
  const prices = [90, 120, 150].map((price) => LocaleService.formatPrice({ price, currency: 'USD' }));
  expect([new Set(prices).size, make.mock.calls.length]).toEqual([3, 1]);
});

test('a phone set to another country still gets the Brazilian forms', () => {
  jest.spyOn(locale, 'country').mockReturnValue('US');
  expect([LocaleService.getCurrentMappedCountry(), LocaleService.getCurrentMappedCountry(true)]).toEqual(['us', 'br']);
});
