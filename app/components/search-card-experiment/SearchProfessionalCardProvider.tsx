import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { validateFromToCompletion } from 'app/analytics/experiments/validateFromToCompletion';
import { useAbTest } from 'app/config/remote-config/useAbTest';
import { searchProfessionalCardTestABKeys as test } from 'app/config/tables/searchProfessionalCardTestABKeys';
import type { ReactNode } from 'react';
import { SearchProfessionalCardContext } from './SearchProfessionalCardContext';

/** Which card the search results show, and the two events that measure it: the search opened, a session booked. */
export function SearchProfessionalCardProvider({ children }: { children: ReactNode }) {
  const config = useAbTest(test.key);
  const tracker = useExperimentTracker('search_prof_card');

  function complete(params?: EventParams): void {
    if (validateFromToCompletion(params?.from)) tracker.complete(params);
  }

  const experiment = { start: tracker.start, complete };
  const isExpVariantAEnabled = config.value === test.variants.A;
  return (
    <SearchProfessionalCardContext value={{ config, experiment, isExpVariantAEnabled }}>
      {children}
    </SearchProfessionalCardContext>
  );
}
