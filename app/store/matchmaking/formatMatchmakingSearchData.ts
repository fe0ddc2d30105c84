import { PreferencesCategoriesTypes } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { type MatchmakingSearchData, RECOMMENDATION_LIMIT } from 'app/services/matchmaking/MatchmakingService';
import { Gender, type GenderKey } from 'app/services/professionals/Gender';
import { getGenderValue } from './genderCodes';
import type { MatchmakingFilters } from './MatchmakingState';

const GENDER_KEYS = Object.keys(Gender) as GenderKey[];

export function formatMatchmakingSearchData(filters: MatchmakingFilters, skip = 0): MatchmakingSearchData {
  const genders = GENDER_KEYS.filter((key) => filters.genders[key]).map(getGenderValue);
  const preferences = [
    { id: PreferencesCategoriesTypes.Gender, selected: genders },
    { id: PreferencesCategoriesTypes.Ethnicity, selected: filters.typeEthnicities },
    { id: PreferencesCategoriesTypes.Age, selected: filters.typeAges },
    { id: PreferencesCategoriesTypes.Community, selected: filters.typeTags },
  ];
  return {
    steps: [
      { id: 'REASONS', selected: filters.reasons },
      { id: 'CATEGORIES', selected: filters.categories },
      { id: 'PREFERENCES', categories: preferences },
      { id: 'APPROACHES', selected: filters.approach === undefined ? [] : [filters.approach] },
      { id: 'APPROACH_TYPES', selected: filters.typeSpecialties },
    ],
    skip,
    subscriptionId: filters.subscriptionId,
    limit: RECOMMENDATION_LIMIT,
  };
}
