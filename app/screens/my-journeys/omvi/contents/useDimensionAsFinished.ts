import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { useOnceWhen } from 'app/screens/my-journeys/omvi/hooks/useOnceWhen';
import { awaitsEnd } from 'app/screens/my-journeys/omvi/rules/journeyStatus';
import type { Identifier } from 'app/services/Identifier';
import type { JourneyDimension } from 'app/services/journeys/MyJourney';
import { MyJourneyService } from 'app/services/journeys/MyJourneyService';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';
import { settleRequest } from 'app/store/settleRequest';

/** Tells the server that a dimension is done, and unlocks the one that the server names in return. */
export function useDimensionAsFinished(
  dimension: JourneyDimension,
  journeyId: Identifier | undefined,
  isUpToDate: boolean,
): void {
  const dispatch = useAppDispatch();
  const { id, level, name, completed } = dimension;

  useOnceWhen(isUpToDate && Boolean(completed) && awaitsEnd(dimension), () =>
    settleRequest(MyJourneyService.setDimensionAsFinished(id), {
      scope: 'useDimensionAsFinished',
      onAnswer(reply) {
        MyJourneyATs.completedDimension({ journeyId, dimensionId: id, level, facet: name });
        const unlocked = reply?.dimensionUnlocked;
        if (unlocked) dispatch(MyJourneyCreator.unlockDimensionById({ dimensionId: Number(unlocked) }));
      },
    }),
  );
}
