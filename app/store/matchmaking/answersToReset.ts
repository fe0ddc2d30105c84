import { NOT_IMPORTANT, PreferencesCategoriesTypes } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { ReasonsKeys } from 'app/services/matchmaking/MatchmakingReasonsData';
import { defaultFilters } from './defaultFilters';
import type { MatchmakingFilters } from './MatchmakingState';

/** Earlier answers to questions that will not be asked again, and so must not narrow the search. */
export function answersToReset({ categories, reasons }: MatchmakingFilters): Partial<MatchmakingFilters> {
  const isUnimportant = (category: string) =>
    categories.some(({ id, value }) => id === category && value === NOT_IMPORTANT);
  const isOnlyWellBeing = reasons.length === 1 && reasons[0] === ReasonsKeys.WellBeing;
  return {
    ...(isUnimportant(PreferencesCategoriesTypes.Gender) && { genders: defaultFilters.genders }),
    ...(isUnimportant(PreferencesCategoriesTypes.Ethnicity) && { typeEthnicities: [] }),
    ...(isUnimportant(PreferencesCategoriesTypes.Age) && { typeAges: [] }),
    ...(isUnimportant(PreferencesCategoriesTypes.Community) && { typeTags: [] }),
    ...(isOnlyWellBeing && { approach: undefined, typeSpecialties: [] }),
  };
}
