import type { CountryData } from './CountryData';
import countries from './countries.json';

/** Brazil first, then the others by their Portuguese names. */
export const CountriesData: readonly CountryData[] = countries;
