import { useIsFocused } from '@react-navigation/native';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MOODTRACKER_DIARY_ANALYSIS } from 'app/navigation/routes/moodtracker';
import { storage } from 'app/platform/storage';
import { isSameDay } from 'app/screens/moodtracker/diaryDates';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { useEffect, useEffectEvent, useState } from 'react';
import { hasEnoughDays } from './analyzeDiaryWeek';
import { useAnalysisDiary } from './useAnalysisDiary';

/** Under this key is the start of the week for which the invitation was last shown. */
const KEY = AsyncStorageKeys.WeeklyUnlockedAnalysisModal;
const DELAY_MS = 100;

const logFailure = (error: unknown) => LoggerService.error(error, { scope: 'useWeeklyAnalysisModal' });

/** Invites the person to the analysis, once a week, when enough days have a record. */
export function useWeeklyAnalysisModal() {
  const t = useTranslation('MOODTRACKER_DIARY.ANALYSIS.MODAL_WEEKLY');
  const { show, config: shownAlert } = useActionAlert();
  const { currentWeek } = useAnalysisDiary();
  const [isDue, setIsDue] = useState(false);

  const invite = useEffectEvent(() => {
    setIsDue(false);
    storage.set(KEY, currentWeek.startDate.toISOString()).catch(logFailure);
    show({
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      disableOverlayPress: false,
      onPrimaryPress: () => NavigationService.navigate(MOODTRACKER_DIARY_ANALYSIS, {}),
    });
  });

  // The same record may bring the reminder tip or an offer of professionals: the invitation waits until they close.
  const hasItsTurn = useIsFocused() && isDue && !shownAlert;
  useEffect(() => {
    if (!hasItsTurn) return;
    const timer = setTimeout(() => invite(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasItsTurn]);

  function openWeeklyModal(): void {
    if (!hasEnoughDays(currentWeek)) return;
    storage.get(KEY).then((shownFor) => setIsDue(!isSameDay(shownFor, currentWeek.startDate)), logFailure);
  }

  return { openWeeklyModal };
}
