import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import type { SearchParams } from 'app/navigation/routes/search';
import type { MatchmakingFilters } from 'app/store/matchmaking/MatchmakingState';

const JSON_FIELDS = [
  'genders',
  'typeEthnicities',
  'typeCheckbox',
  'typeComplaints',
  'typeSpecialties',
  'typeAges',
  'typeTags',
  'required',
] as const;

/** The answers as parameters of the search. Those that it can't use are left out, and so never reach its log. */
export function searchParamsOf({ reasons, categories, approach, ...filter }: MatchmakingFilters): SearchParams {
  const texts = Object.fromEntries(JSON_FIELDS.map((field) => [field, JSON.stringify(filter[field])]));
  return { ...filter, ...texts, from: FROM_TYPE.MatchmakingSearch };
}
