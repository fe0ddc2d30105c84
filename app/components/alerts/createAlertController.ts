import type { Dispatch } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import { type AlertAction, AlertActions } from './modalReducer';
import type { ScheduledAlert } from './ScheduledAlert';
import type { ScheduleAction } from './scheduleReducer';

export type AlertController = ReturnType<typeof createAlertController>;

/** The provider's operations. They keep their identity, and know at once what a render would only show later. */
export function createAlertController(
  dispatchAlert: Dispatch<AlertAction>,
  dispatchSchedule: Dispatch<ScheduleAction>,
) {
  const newestConfigs = new Map<string, ActionAlertInfo>();
  let shownKey = 0;
  let endedKey = 0;

  const hasEnded = (key: number) => key <= endedKey;

  function show(info: ActionAlertInfo): void {
    shownKey += 1;
    dispatchAlert({ type: AlertActions.show, payload: { key: shownKey, info: { closeButtonEnabled: true, ...info } } });
  }

  /** Ends one certain alert. A newer one, such as one that its own handler has shown, stays. */
  function end(key: number): void {
    if (hasEnded(key)) return;
    endedKey = key;
    dispatchSchedule({ type: 'hidden' });
    requestAnimationFrame(() => dispatchAlert({ type: AlertActions.hide, payload: { key } }));
  }

  return {
    show,
    end,
    hasEnded,
    hide: () => end(shownKey),

    schedule(entry: ScheduledAlert): void {
      newestConfigs.set(entry.scheduleId, entry.config);
      dispatchSchedule({ type: 'scheduled', entry });
    },

    /** Shows the first of the eligible prompts, unless an alert has taken the screen meanwhile. */
    showBest([scheduleId, ...rivals]: string[]): void {
      const config = scheduleId && newestConfigs.get(scheduleId);
      if (!scheduleId || !config || !hasEnded(shownKey)) return;
      show(config);
      const key = shownKey;
      dispatchSchedule({ type: 'selected', scheduleId, rivals, nowInSeconds: nowInSeconds(), close: () => end(key) });
    },

    wakePostponed: () => dispatchSchedule({ type: 'timePassed', nowInSeconds: nowInSeconds() }),
  };
}

function nowInSeconds(): number {
  return Math.floor(Date.now() / 1000);
}
