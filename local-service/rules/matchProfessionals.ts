import type { Subscription } from 'app/services/account/Subscription';
import { MATCHMAKING_REASONS, PREFERENCES, SPECIALTIES_BY_APPROACH } from 'local-service/data/matchmaking';
import { Fields } from 'local-service/http/Fields';
import { searchProfessionals } from './searchProfessionals';

const entryOf = (entries: unknown[], id: string) =>
  new Fields(entries.find((entry) => new Fields(entry).values.id === id));
const selectedIn = (entries: unknown[], id: string) => entryOf(entries, id).list('selected', []);

export const weightOf = (weights: unknown[], category: string) =>
  entryOf(weights, category).optionalText('value') ?? 'NOT_IMPORTANT';

/** The reasons, and what is essential to the user, decide who is found. Those who also meet other wishes come first. */
export function matchProfessionals(steps: unknown[], subscription?: Subscription) {
  const reasons = MATCHMAKING_REASONS.filter(({ id }) => selectedIn(steps, 'REASONS').includes(id));
  const needs: Record<string, unknown[]> = {
    complaints: reasons.flatMap((reason) => reason.complaintsIds ?? []),
    types: reasons.flatMap((reason) => reason.professionalTypesIds ?? []),
  };
  const ofApproach = SPECIALTIES_BY_APPROACH[String(selectedIn(steps, 'APPROACHES')[0])];
  const wishes: Record<string, unknown[]> = { specialties: ofApproach ?? selectedIn(steps, 'APPROACH_TYPES') };

  const preferences = entryOf(steps, 'PREFERENCES').list('categories', []);
  for (const [category, { list }] of Object.entries(PREFERENCES)) {
    const isEssential = weightOf(selectedIn(steps, 'CATEGORIES'), category) === 'VERY_IMPORTANT';
    (isEssential ? needs : wishes)[list] = selectedIn(preferences, category);
  }

  const byWish = Object.entries(wishes).map(([list, wanted]) => searchProfessionals(new Fields({ [list]: wanted })));
  const matches = searchProfessionals(new Fields({ ...needs, sort: 'score' }), subscription)
    .filter((person) => !person.blockNewClients)
    .map((person) => ({ person, wishesMet: byWish.filter((people) => people.includes(person)).length }))
    .sort((a, b) => b.wishesMet - a.wishesMet)
    .map(({ person }) => person);
  return { matches, required: Object.keys(needs).filter((list) => needs[list]?.length) };
}
