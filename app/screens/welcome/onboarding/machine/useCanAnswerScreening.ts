import { LoggerService } from 'app/config/logging/LoggerService';
import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { useEffect, useState } from 'react';

async function canAnswerScreening(): Promise<boolean> {
  try {
    return (await guidedJourneyApi.getGuidedJourneyCanAnswerSurvey())?.canAnswer === true;
  } catch (error) {
    LoggerService.error(error, { scope: 'useCanAnswerScreening' });
    return false;
  }
}

/** Whether the person's plan offers the screening survey. It asks whenever `isTimeToAsk` turns on. */
export function useCanAnswerScreening(isTimeToAsk: boolean): boolean {
  const [canAnswer, setCanAnswer] = useState(false);
  useEffect(() => {
    if (isTimeToAsk) canAnswerScreening().then(setCanAnswer);
  }, [isTimeToAsk]);
  return canAnswer;
}
