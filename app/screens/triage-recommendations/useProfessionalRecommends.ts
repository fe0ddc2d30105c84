import { TriageRecommendsATs } from 'app/analytics/trackers/TriageRecommendsATs';
import { useRequest } from 'app/components/requests/useRequest';
import { GENDER_OPTIONS } from 'app/config/account/GENDER_OPTIONS';
import { SupportedCountries } from 'app/config/tables/SupportedCountries';
import type { TriageRecommendationsRoutes } from 'app/navigation/routes/triage-recommendations';
import { useRouteParams } from 'app/navigation/useRouteParams';
import type { Identifier } from 'app/services/Identifier';
import { Gender } from 'app/services/professionals/Gender';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { normalizeContextVariables } from './normalizeContextVariables';
import { useTriageContextFlowConfig } from './useTriageContextFlowConfig';

const { preference, professional: trackers } = TriageRecommendsATs;
const NO_OTHER_CRITERIA = {
  professionalTypes: [],
  specialties: [],
  categories: [],
  spokenLanguages: [],
  ethnicities: [],
};

/** A few professionals for the motivation that the triage found; if nobody treats it, a few for any. */
export function useProfessionalRecommends() {
  const { contextVariables, from } = useRouteParams<typeof TriageRecommendationsRoutes.Professional>();
  const variables = normalizeContextVariables(contextVariables);
  const { limitProfessionals: limit } = useTriageContextFlowConfig();
  const [date] = useState(() => new Date());
  // Counted, since choosing the same gender again searches again.
  const [choice, setChoice] = useState({ gender: '', count: 0 });
  const isNoResults = useRef(false);

  const trackFinished = useEffectEvent(() => from && preference.finished({ answers: variables, from }));
  useEffect(() => {
    trackFinished();
  }, []);

  async function search(complaintIds: (Identifier | null)[], signal: AbortSignal) {
    const { gender } = choice;
    const genders = gender && gender !== GENDER_OPTIONS.ALL ? [gender] : Object.values(Gender);
    const criteria = {
      ...NO_OTHER_CRITERIA,
      complaintIds,
      genders,
      country: SupportedCountries.Brazil,
      limit,
      skip: 0,
    };
    const found = await ProfessionalSearchService.findProfessionals(criteria, { signal });
    trackers.search({ complaintIds, genders, totalResults: found.total, totalOnline: found.totalOnline, limit });
    return found;
  }

  async function recommend(signal: AbortSignal) {
    if (isNoResults.current) return search([], signal);
    const complaintIds = [asIdentifier(variables.motivation)];
    const found = await search(complaintIds, signal);
    if (found.total > 0 || signal.aborted) return found;
    trackers.requestWithNotFilter({ complaintIds });
    isNoResults.current = true;
    return search([], signal);
  }

  const { data, isLoading, error, reload } = useRequest(recommend, [choice], { scope: 'useProfessionalRecommends' });

  return {
    professionals: data?.professionals ?? [],
    loading: isLoading,
    error,
    date,
    gender: choice.gender,
    onChangeGender: (gender: string) => setChoice(({ count }) => ({ gender, count: count + 1 })),
    tryGetRecommendations() {
      trackers.tryRequest();
      void reload();
    },
  };
}

const asIdentifier = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? value : null);
