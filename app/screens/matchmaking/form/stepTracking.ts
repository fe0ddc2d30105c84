import { MatchmakingAT } from 'app/analytics/trackers/MatchmakingAT';
import type { Identifier } from 'app/services/Identifier';
import { type MatchmakingChoice, PreferencesCategoriesTypes } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { type MatchmakingStepType, MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';

/** Short, since an event whose name has more than 32 characters is dropped. */
const MatchmakingStepTrackingTypes = {
  [MatchmakingStepTypes.Reason]: 'reason',
  [MatchmakingStepTypes.Importance]: 'import',
  [MatchmakingStepTypes.Preferences]: 'prefer',
  [MatchmakingStepTypes.Approaches]: 'approa',
  [MatchmakingStepTypes.ApproachTypes]: 'apTypes',
};

export const getStepTracking = (step: MatchmakingStepType) => MatchmakingStepTrackingTypes[step];

export function trackCardClick(step: MatchmakingStepType, cardId: Identifier): void {
  const interaction = `${String(cardId).toLowerCase()}-click`;
  MatchmakingAT.selectableCardClick(undefined, { subscope: getStepTracking(step), interaction });
}

export function trackOptionToggle(
  step: MatchmakingStepType,
  { category, option }: { category: Identifier; option: MatchmakingChoice },
  checked: boolean,
): void {
  const value = category === PreferencesCategoriesTypes.Ethnicity ? option.label : option.id;
  MatchmakingAT.toggleOption({ categoryId: category, value, checked }, { subscope: getStepTracking(step) });
}
