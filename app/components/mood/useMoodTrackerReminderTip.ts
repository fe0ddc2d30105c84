import { ActionTracker } from 'app/analytics/ActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { useToolTipModal } from 'app/components/conditional-display/useToolTipModal';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MOODTRACKER_DIARY_SETTINGS, SCREENS_AFTER_RECORD } from 'app/navigation/routes/moodtracker';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import {
  moodTrackerCounterSelector,
  moodTrackerLatestRecordSelector,
} from 'app/store/mood-tracker-diary/moodTrackerSelectors';
import { useEffect, useMemo } from 'react';

/** Marked as displayed once the tip has been closed, or a reminder has been set. */
export const PERSIST_MODAL_KEY = 'MoodTrackerReminderModal';

const MINIMUM_RECORDS = 2;
const JUST_SAVED_MS = 60_000;

const countSelector = moodTrackerCounterSelector({ excludingOnboardingEntry: true });
const trackTip = (interaction: string) =>
  ActionTracker.track({
    scope: SCOPE_TYPE.Moodtracker,
    subscope: SUBSCOPE_TYPE.Diary,
    item: ITEM_TYPE.Modal,
    interaction,
  });

/** Suggests the daily reminder, once, right after a record that is not the first. */
export function useMoodTrackerReminderTip() {
  const t = useTranslation('MOODTRACKER_DIARY.MODAL_REMINDER');
  const count = useAppSelector(countSelector);
  const latest = useAppSelector(moodTrackerLatestRecordSelector);
  // The clock is read only when the diary changes: the mere passing of time decides nothing.
  const condition = useMemo(
    () => count >= MINIMUM_RECORDS && latest && Date.now() - Date.parse(latest.createdDate) < JUST_SAVED_MS,
    [count, latest],
  );

  const [isDue, markDisplayed] = useToolTipModal({
    key: PERSIST_MODAL_KEY,
    displayOnce: true,
    condition,
    modalData: {
      belongsTo: SCREENS_AFTER_RECORD,
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      onPrimaryPress() {
        trackTip(INTERACTION_TYPE.Click);
        NavigationService.navigate(MOODTRACKER_DIARY_SETTINGS, {});
      },
      onDismiss: () => trackTip(INTERACTION_TYPE.Close),
    },
  });

  useEffect(() => {
    if (isDue) trackTip(INTERACTION_TYPE.Seen);
  }, [isDue]);

  return [isDue, markDisplayed] as const;
}
