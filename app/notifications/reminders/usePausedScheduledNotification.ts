import { LoggerService } from 'app/config/logging/LoggerService';
import { useEffect, useState } from 'react';
import { SchedulerNotification } from './SchedulerNotification';

/** Shows a pause or a resume at once, and takes it back when it fails. `paused` has no value before the first read. */
export function usePausedScheduledNotification() {
  const [paused, setPaused] = useState<boolean>();

  // After every render, since any new reminder ends the pause. The scheduler answers once its running change is done.
  useEffect(() => {
    let isCurrent = true;
    SchedulerNotification.isScheduledPaused().then(
      (isPaused) => isCurrent && setPaused(isPaused),
      (error) => LoggerService.error(error, { scope: 'usePausedScheduledNotification' }),
    );
    return () => {
      isCurrent = false;
    };
  });

  function show(isPaused: boolean, change: Promise<void>): Promise<void> {
    setPaused(isPaused);
    return change.catch((error) => {
      setPaused(!isPaused);
      throw error;
    });
  }

  const pauseAll = () => show(true, SchedulerNotification.pauseAll());
  const unPauseAll = () => show(false, SchedulerNotification.unPauseAll());

  return { paused, pauseAll, unPauseAll, toggle: paused ? unPauseAll : pauseAll };
}
