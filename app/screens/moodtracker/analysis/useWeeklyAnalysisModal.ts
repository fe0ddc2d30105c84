import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MOODTRACKER_DIARY_ANALYSIS } from 'app/navigation/routes/moodtracker';
import { storage } from 'app/platform/storage';
import { isSameDay } from 'app/screens/moodtracker/diaryDates';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { delay } from 'app/utils/delay';
import { hasEnoughDays } from './analyzeDiaryWeek';
import { useAnalysisDiary } from './useAnalysisDiary';

/** Holds the start of the week for which it was last shown. */
const KEY = AsyncStorageKeys.WeeklyUnlockedAnalysisModal;
const DELAY_MS = 100;

const logFailure = (error: unknown) => LoggerService.error(error, { scope: 'useWeeklyAnalysisModal' });

/** Invites to the analysis, once in a week that has days enough. */
export function useWeeklyAnalysisModal() {
  const t = useTranslation('MOODTRACKER_DIARY.ANALYSIS.MODAL_WEEKLY');
  const { show } = useActionAlert();
  const { currentWeek } = useAnalysisDiary();

  async function invite(): Promise<void> {
    if (!hasEnoughDays(currentWeek) || isSameDay(await storage.get(KEY), currentWeek.startDate)) return;
    storage.set(KEY, currentWeek.startDate.toISOString()).catch(logFailure);
    await delay(DELAY_MS);
    show({
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      disableOverlayPress: false,
      onPrimaryPress: () => NavigationService.navigate(MOODTRACKER_DIARY_ANALYSIS, {}),
    });
  }

  return { openWeeklyModal: () => invite().catch(logFailure) };
}
