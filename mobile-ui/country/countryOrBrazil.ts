/*
 * Settles a selection, given as a country, a code or nothing, to one country, with Brazil as the
 * fallback.
 */
import type { CountryCode, CountryData } from './CountryData';
import { findCountryByCode } from './findCountryByCode';
import { normalizeSelectedCountry } from './normalizeSelectedCountry';

export function countryOrBrazil(selected?: CountryData | CountryCode | null): CountryData {
  const country = normalizeSelectedCountry(selected) ?? findCountryByCode('BR');
  // Fails loudly if the table has lost its fallback, so callers need not handle `undefined`.
  if (!country) throw new Error('The table of countries lacks Brazil');
  return country;
}
