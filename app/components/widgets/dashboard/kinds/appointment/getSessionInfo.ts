import { checkIsSessionAboutToStart } from 'app/components/widgets/rules/checkIsSessionAboutToStart';
import { dayjs } from 'app/utils/dates';

/** Days are those of the phone's time zone. */
export function getSessionInfo(startsAt: string | Date | undefined, completed: boolean, now: Date) {
  if (!startsAt) return { isHighlighted: false, isSessionToday: false, isSessionAboutToStart: false };
  // Until the home has loaded in the morning it still has yesterday's session, which must not read as one of today.
  const isSessionToday = dayjs(startsAt).isSame(now, 'day');
  return {
    isHighlighted: isSessionToday && !completed,
    isSessionToday,
    isSessionAboutToStart: checkIsSessionAboutToStart(startsAt, now),
  };
}
