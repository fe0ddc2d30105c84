import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { PostJourneyRatingActionCreator } from 'app/store/post-journey-rating/PostJourneyRatingActionCreator';
import { useState } from 'react';
import { ControllerPostJourneyRating } from './ControllerPostJourneyRating';
import { PostJourneyRatingAT } from './PostJourneyRatingAT';
import type { RatedJourney } from './useJourneyRatingFlow';

export function usePostJourneyRatingAlert() {
  const dispatch = useAppDispatch();
  const { show } = useActionAlert();
  const [journeys] = useState(() => new Map<string, RatedJourney['progress']>());

  /** No swipe closes this sheet, so that answers are not lost by accident: its content has the close button. */
  function openJourneySurvey(journeyId: string, journeyType: string) {
    PostJourneyRatingAT.trackNotificationClick();
    const progress = journeys.get(journeyId) ?? { current: undefined };
    journeys.set(journeyId, progress);
    show({
      mode: 'bottom-sheet',
      autoDismiss: false,
      enableGesture: false,
      trackingFrom: FROM_TYPE.OpenJourneyRating,
      middleComponent: <ControllerPostJourneyRating {...{ journeyId, journeyType, progress }} />,
      onDismiss: () => dispatch(PostJourneyRatingActionCreator.clear()),
    });
  }

  return { openJourneySurvey };
}
