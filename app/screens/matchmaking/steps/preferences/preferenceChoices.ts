import { withChoice } from 'app/screens/matchmaking/steps/withChoice';
import type { Identifier } from 'app/services/Identifier';
import { PreferencesCategoriesTypes } from 'app/services/matchmaking/MatchmakingCategoriesData';
import type { MatchmakingPreferenceCategory } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { getGenderKey, getGenderValue } from 'app/store/matchmaking/genderCodes';
import type { MatchmakingFilters } from 'app/store/matchmaking/MatchmakingState';

const { Gender, Ethnicity, Age, Community } = PreferencesCategoriesTypes;

const LISTS: Record<string, 'typeEthnicities' | 'typeAges' | 'typeTags' | undefined> = {
  [Ethnicity]: 'typeEthnicities',
  [Age]: 'typeAges',
  [Community]: 'typeTags',
};

/** The ids of what is ticked in a category. The gender flag "All" counts as one more. */
export function ticksOf(filters: MatchmakingFilters, category: Identifier): Identifier[] {
  if (category === Gender) {
    return Object.entries(filters.genders).flatMap(([key, isOn]) => (isOn ? [getGenderValue(key) || key] : []));
  }
  const list = LISTS[category];
  return list ? filters[list] : [];
}

export function isCompleted(filters: MatchmakingFilters, { id, minSelected }: MatchmakingPreferenceCategory): boolean {
  return ticksOf(filters, id).length >= (minSelected ?? 0);
}

/** Leaves out the categories and options that this version cannot store, since nobody could complete them. */
export function knownCategories(categories: MatchmakingPreferenceCategory[] = []): MatchmakingPreferenceCategory[] {
  return categories.flatMap((category) => {
    const isGender = category.id === Gender;
    const options = category.options?.filter(({ id }) => !isGender || getGenderKey(id)) ?? [];
    if (options.length === 0 || !(isGender || LISTS[category.id])) return [];
    return [{ ...category, options, minSelected: Math.min(category.minSelected ?? 0, options.length) }];
  });
}

/** What a tick changes in the filters. Nothing at all for a gender that the app does not know. */
export function changeByTick(
  filters: MatchmakingFilters,
  category: Identifier,
  optionId: Identifier,
  checked: boolean,
): Partial<MatchmakingFilters> | undefined {
  if (category !== Gender) {
    const list = LISTS[category];
    return list ? { [list]: withChoice(filters[list], [optionId], checked) } : {};
  }
  const key = getGenderKey(optionId);
  if (!key) return undefined;
  const { All, ...flags } = { ...filters.genders, [key]: checked };
  return { genders: { ...flags, All: Object.values(flags).every(Boolean) } };
}
