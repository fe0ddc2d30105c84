// Writes countries.json from libphonenumber-js and Node's own country names. Run it with node, then `npm run format`.
// The result is committed, since phones lack `Intl.DisplayNames` and the table is a fraction of the library's size.
import { writeFileSync } from 'node:fs';
import { getCountries, getCountryCallingCode, Metadata, PhoneNumber } from 'libphonenumber-js/mobile';
import examples from 'libphonenumber-js/mobile/examples';
import metadata from 'libphonenumber-js/mobile/metadata';

const names = new Intl.DisplayNames('pt-BR', { type: 'region' });
const toMask = (text) => text.replace(/\d/g, '9');

/** How a number is written within its country. If that adds a prefix such as "0", how it is written from abroad. */
function maskOf(idd, digits) {
  const number = new PhoneNumber(idd + digits);
  const national = number.formatNational();
  if (national.replace(/\D/g, '') === digits) return toMask(national);
  return toMask(number.formatInternational().slice(idd.length).trim());
}

/** A valid number of the given length: how a number is grouped depends on its first digits. */
function sampleOf(code, idd, length) {
  const starts = [examples[code], ...Array.from({ length: 9000 }, (_, index) => String(1000 + index))];
  const samples = starts.map((start) => start.padEnd(length, '2').slice(0, length));
  return samples.find((digits) => new PhoneNumber(idd + digits).isValid()) ?? samples[0];
}

/** One mask for each length that a mobile number can have, shortest first. */
function masksOf(code, idd) {
  const plans = new Metadata(metadata);
  plans.selectNumberingPlan(code);
  const lengths = (plans.numberingPlan.type('MOBILE') ?? plans.numberingPlan).possibleLengths();
  return lengths.map((length) => maskOf(idd, sampleOf(code, idd, length)));
}

function countryOf(code) {
  const idd = `+${getCountryCallingCode(code)}`;
  return { code, name: names.of(code), phone: { idd, masks: masksOf(code, idd) } };
}

const isHome = ({ code }) => Number(code === 'BR');
const countries = getCountries()
  .map(countryOf)
  .sort((a, b) => isHome(b) - isHome(a) || a.name.localeCompare(b.name, 'pt-BR'));

writeFileSync(new URL('countries.json', import.meta.url), JSON.stringify(countries));
