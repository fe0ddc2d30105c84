import { isRecord } from 'app/utils/isRecord';
import type { CountryData } from './CountryData';
import { findCountryByCode } from './findCountryByCode';

/** A country from its record or its code; `null` for anything else. */
export function normalizeSelectedCountry(value: unknown): CountryData | null {
  if (isCountryData(value)) return value;
  return (typeof value === 'string' && findCountryByCode(value)) || null;
}

function isCountryData(value: unknown): value is CountryData {
  if (!isRecord(value) || !isRecord(value.phone)) return false;
  return 'code' in value && 'name' in value && 'idd' in value.phone && 'masks' in value.phone;
}
