import type { Subscription } from 'app/services/account/Subscription';
import { withoutAccents } from 'local-service/data/professionalRecord';
import { ALL_PROFESSIONALS, type IProfessionalRecord, PROFESSIONALS } from 'local-service/data/professionals';
import { AGE_RANGES, PRICE_RANGES } from 'local-service/data/searchCatalogs';
import type { Fields } from 'local-service/http/Fields';
import { isCoveredBy } from './priceOfSession';

type Person = IProfessionalRecord;

const idsOf = (entries: { id?: unknown }[]) => entries.map(({ id }) => id);
const rangesOf = (ranges: { id: unknown; from: number; to: number }[], value: number) =>
  idsOf(ranges.filter(({ from, to }) => from <= value && value <= to));

/** By the name of each list in the query: the values under which a professional is found. One match is enough. */
const VALUES: Record<string, (person: Person) => unknown[]> = {
  complaints: (person) => idsOf(person.complaints),
  specialties: (person) => idsOf(person.specialties),
  spokenLanguages: (person) => idsOf(person.spokenLanguages),
  tags: (person) => idsOf(person.tags),
  genders: (person) => [person.gender],
  types: (person) => [person.mainType],
  ethnicities: (person) => [person.ethnicity],
  categories: (person) => rangesOf(PRICE_RANGES, person.priceOneHour),
  ageRange: (person) => rangesOf(AGE_RANGES, person.age),
};

/** The lower value comes first. Without a `sort`, the list's own order holds. */
const ORDERS: Record<string, (person: Person, wantedReasons: unknown[]) => number> = {
  availability: (person) => -person.weeklyHours.flat().length,
  rating: (person) => -person.rating.value,
  popularity: (person) => -person.realized_sessions,
  price: (person) => person.priceOneHour,
  score: (person, wanted) =>
    -idsOf(person.complaints).filter((id) => wanted.includes(id)).length - (isHandWritten(person) ? 0.5 : 0),
};

const isHandWritten = (person: Person) => Object.values(PROFESSIONALS).includes(person);

/** With a subscription, only those whom its plan covers. If nobody meets every list, the `required` ones are enough. */
export function searchProfessionals(query: Fields, subscription?: Subscription): Person[] {
  const matches = searchBy(Object.keys(VALUES), query, subscription);
  const required = query.list('required', []);
  return matches.length > 0 || required.length === 0 ? matches : searchBy(required, query, subscription);
}

function searchBy(listNames: unknown[], query: Fields, subscription?: Subscription): Person[] {
  const lists = Object.entries(VALUES)
    .filter(([name]) => listNames.includes(name))
    .map(([name, valuesOf]) => ({ wanted: query.list(name, []), valuesOf }));
  const words = withoutAccents(query.optionalText('search') ?? '').split(/\s+/);
  const matches = ALL_PROFESSIONALS.filter(
    (person) =>
      lists.every(({ wanted, valuesOf }) => !wanted.length || valuesOf(person).some((one) => wanted.includes(one))) &&
      words.every((word) => textOf(person).includes(word)) &&
      (person.isOnline || !query.flag('isOnline', false)) &&
      (person.videoUrl || !query.flag('hasVideo', false)) &&
      (!subscription || isCoveredBy(person, subscription)),
  );
  const rankOf = query.has('sort') ? ORDERS[query.oneOf('sort', Object.keys(ORDERS))] : undefined;
  const reasons = query.list('complaints', []);
  return rankOf ? matches.sort((a, b) => rankOf(a, reasons) - rankOf(b, reasons)) : matches;
}

function textOf({ displayName, summary, complaints, specialties }: Person): string {
  return withoutAccents([displayName, summary, ...[...complaints, ...specialties].map(({ name }) => name)].join(' '));
}
