import { usePersistentState } from 'app/store/persistent-state/usePersistentState';
import { useContext, useEffect, useEffectEvent } from 'react';
import { AlertContext } from './AlertContext';
import { isAfterDay } from './isAfterDay';
import type { ScheduledAlert, ScheduledAlertRecord } from './ScheduledAlert';

/** Keeps a prompt scheduled as `entry` describes it, and gives its record with the current `state`. */
export function useAlertsScheduler(entry: ScheduledAlert): ScheduledAlertRecord {
  const context = useContext(AlertContext);
  if (!context) throw new Error('useAlertsScheduler should be used inside a ModalProvider');
  const { isReady, schedule, scheduledAlerts } = context;
  const [lastActivation, setLastActivation, isLoaded] = usePersistentState({ key: entry.scheduleId }, '');

  const register = useEffectEvent((alert: ScheduledAlert) => {
    if (!alert.active || !isOncePerDay(alert)) return schedule(alert);

    const now = new Date().toISOString();
    const isFirstToday = !lastActivation || isAfterDay(now, lastActivation);
    if (isFirstToday) setLastActivation(now);
    schedule({ ...alert, active: isFirstToday });
  });

  useEffect(() => {
    if (isReady && isLoaded) register(entry);
  }, [entry, isReady, isLoaded]);

  // A change of `config` alone doesn't update the provider's record, so the one there may be out of date.
  return { ...entry, state: 'waiting', ...scheduledAlerts.get(entry.scheduleId), config: entry.config };
}

function isOncePerDay({ conditions }: ScheduledAlert): boolean {
  return conditions?.find((condition) => condition.type === 'onOpen')?.onlyOnce ?? false;
}
