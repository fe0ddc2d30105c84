import type { Identifier } from 'app/services/Identifier';
import type { MatchmakingDynamicStep } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { defaultFilters } from './defaultFilters';
import { getGenderValue } from './genderCodes';
import type { MatchmakingFilters } from './MatchmakingState';

/** Answers to earlier steps, without those that these steps no longer offer: they would narrow the search unseen. */
export function answersStillOffered(
  { genders, typeEthnicities, typeAges, typeTags, typeSpecialties, approach }: MatchmakingFilters,
  steps: MatchmakingDynamicStep[],
): Partial<MatchmakingFilters> {
  const offered = new Set(steps.flatMap(idsOffered));
  const isOffered = (id: Identifier) => offered.has(id);
  const areGendersOffered = Object.entries(genders).every(
    ([key, isOn]) => !isOn || key === 'All' || isOffered(getGenderValue(key)),
  );
  return {
    genders: areGendersOffered ? genders : defaultFilters.genders,
    typeEthnicities: typeEthnicities.filter(isOffered),
    typeAges: typeAges.filter(isOffered),
    typeTags: typeTags.filter(isOffered),
    typeSpecialties: typeSpecialties.filter(isOffered),
    approach: approach !== undefined && isOffered(approach) ? approach : undefined,
  };
}

function idsOffered({ options = [], innerSteps = [] }: MatchmakingDynamicStep): Identifier[] {
  const choices = options.flatMap((option) => [option, ...(option.options ?? [])]);
  return [...choices.map(({ id }) => id), ...innerSteps.flatMap(idsOffered)];
}
