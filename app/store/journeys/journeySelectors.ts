import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

const myJourneysSelector = (state: RootState) => state.journeys;
export const myJourneySelector = (state: RootState) => state.journeys.journey;
export const myJourneyIdSelector = (state: RootState) => state.journeys.journey?.id;
const myJourneysDimensionEntitySelector = (state: RootState) => state.journeys.entities.dimensions;

export const myJourneyStackSelector = createSelector(
  [myJourneysSelector],
  ({ journey, loading, error, refreshing, noJourneyStarted }) => ({
    hasJourneyToReload: Boolean(journey),
    noJourneyStarted: !journey && Boolean(noJourneyStarted),
    loading,
    error,
    refreshing,
  }),
);

/** In the journey's order, with the progress of what is playing. */
export const myJourneysDimensionsNormalizeSelector = createSelector(
  [myJourneysDimensionEntitySelector],
  (dimensions) => [...dimensions.values()],
);

export const myJourneysWithDimensionsNormalizeSelector = createSelector(
  [myJourneySelector, myJourneysDimensionsNormalizeSelector],
  (journey, dimensions) => ({ journey, dimensions }),
);
