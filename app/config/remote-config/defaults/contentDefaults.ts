import { DefaultSpeedRateOptions } from 'app/config/tables/DefaultSpeedRateOptions';
import { moodReminderTexts } from 'app/config/translations/early/moodReminderTexts';

export const contentDefaults = {
  CONTENT_COMPLETED_OFFSET_IN_SEC: 5,
  /** Milliseconds. */
  TRACKER_PLAY_UPDATE_INTERVAL: 5000,
  SPEED_RATE_OPTIONS: DefaultSpeedRateOptions,
  TEST_RESULTS_REQUIRE_AUTHENTICATION: false,
  AUTHORIZATION_MS_CONTENT_RECOMMENDATION: '',
  MOODTRACKER_REDIRECT_DIARY_TEST: true,
  MOODTRACKER_REMINDER_NOTIFICATION: { title: moodReminderTexts.TITLE, message: moodReminderTexts.MESSAGE },
  MOODTRACKER_REASONS_SKIP_TEST_AB: false,
  MOODTRACKER_PROFESSIONALS_RECOMMENDATION: {
    emotions: ['tristeza', 'ansiedade', 'estresse', 'frustração', 'irritação'],
    rangeOfDays: 15,
  },
  /** The search's complaints for each reason of a mood record. Empty here, since only the servers know the ids. */
  MOODTRACKER_PRESET_COMPLAINTS: [] as { id: number | string; complaintsIds: (number | string)[] }[],
};
