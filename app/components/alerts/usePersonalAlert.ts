import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useContext, useEffect, useEffectEvent } from 'react';
import { AlertContext } from './AlertContext';
import type { ScheduledAlert } from './ScheduledAlert';
import { useAlertsScheduler } from './useAlertsScheduler';

/** Schedules a prompt once for each person who signs in, by adding the person's id to the id of the prompt. */
export function usePersonalAlert(alert: ScheduledAlert) {
  const profileId = useAppSelector(currentProfileSelector)?.profileId;
  const scheduler = useContext(AlertContext);
  const scheduleId = `${alert.scheduleId}_${profileId ?? 'not-logged-in'}`;

  // The scheduler never drops an entry, and one left waiting would fire for the next person.
  const withdraw = useEffectEvent((formerId: string) =>
    scheduler?.schedule({ ...alert, scheduleId: formerId, active: false }),
  );
  useEffect(() => () => withdraw(scheduleId), [scheduleId]);

  return useAlertsScheduler({ ...alert, scheduleId, active: alert.active && profileId !== undefined });
}
