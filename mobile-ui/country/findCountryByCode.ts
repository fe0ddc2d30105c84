/*
 * Looks a country up by its exact code; "br" in lower case finds nothing.
 */
import { CountriesData } from './CountriesData';
import type { CountryCode, CountryData } from './CountryData';

export function findCountryByCode(code: CountryCode): CountryData | undefined {
  return CountriesData.find((country) => country.code === code);
}
