import { appActivity } from 'app/platform/appActivity';
import { dayjs } from 'app/utils/dates';
import type { ConfigType, Dayjs } from 'dayjs';
import { useState, useSyncExternalStore } from 'react';

const subscribe = (onChange: () => void) =>
  appActivity.subscribe((activity) => activity === 'foreground' && onChange());
const readDay = () => dayjs().format('YYYY-MM-DD');

/** The current day, from its first moment. An app that was left open overnight comes back on the next one, see `useNow`. */
export function useToday(): Dayjs {
  return dayjs(useSyncExternalStore(subscribe, readDay));
}

/** The chosen day, or today once the chosen one is over. */
export const notOver = (chosen: Dayjs, today: Dayjs) =>
  chosen.isValid() && !chosen.isBefore(today, 'day') ? chosen : today;

/** A state for a chosen day that must not lie in the past. */
export function useUpcomingDay(first?: ConfigType): [Dayjs, (day: Dayjs) => void] {
  const today = useToday();
  const [chosen, choose] = useState(() => dayjs(first));
  return [notOver(chosen, today), choose];
}
