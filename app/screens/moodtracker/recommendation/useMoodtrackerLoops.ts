import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { moodPayload } from 'app/screens/moodtracker/moodPayload';
import { MoodtrackerReasonsAT } from 'app/screens/moodtracker/moodTrackers';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { moodRecommendationSelector } from 'app/store/mood-tracker-diary/moodTrackerSelectors';
import { useEffect, useEffectEvent } from 'react';

/** Reports that the sheet with recommended professionals is shown, and withdraws it once the recommendation is gone. */
export function useMoodtrackerLoops(): void {
  const recommendation = useAppSelector(moodRecommendationSelector);
  const { schedule, scheduledAlerts } = useActionAlert();
  const isShown = recommendation && scheduledAlerts.get(recommendation.scheduleId)?.state === 'displaying';

  useEffect(() => {
    if (recommendation && isShown) MoodtrackerReasonsAT.recommendationAlertView(moodPayload(recommendation));
  }, [recommendation, isShown]);

  // The scheduler never drops a waiting sheet: it would show beside a newer one, or to the next person.
  const withdraw = useEffectEvent((formerId?: string) => {
    const sheet = formerId ? scheduledAlerts.get(formerId) : undefined;
    if (sheet?.active) schedule({ ...sheet, active: false });
  });
  const scheduleId = recommendation?.scheduleId;
  useEffect(() => () => withdraw(scheduleId), [scheduleId]);
}
