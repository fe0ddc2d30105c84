import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { awaitsEnd, isJourneyCompleted } from 'app/screens/my-journeys/omvi/rules/journeyStatus';
import { MyJourneyService } from 'app/services/journeys/MyJourneyService';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { myJourneysWithDimensionsNormalizeSelector } from 'app/store/journeys/journeySelectors';
import { settleRequest } from 'app/store/settleRequest';
import { useOnceWhen } from './useOnceWhen';

/** Tells the server that contents and sessions are all done. After a failure, the next opening tries again. */
export function useJourneyAsFinished(isUpToDate: boolean): void {
  const { journey, dimensions } = useAppSelector(myJourneysWithDimensionsNormalizeSelector);
  useOnceWhen(isUpToDate && awaitsEnd(journey) && isJourneyCompleted(journey, dimensions), () => {
    if (!journey) return;
    settleRequest(MyJourneyService.setJourneyAsFinished(journey.id), {
      scope: 'useJourneyAsFinished',
      onAnswer: () => MyJourneyATs.completedJourney({ journeyId: journey.id }),
    });
  });
}
