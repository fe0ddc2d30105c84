import { LoggerService } from 'app/config/logging/LoggerService';
import { useInterval } from 'app/hooks/useInterval';
import { useCurrentRoute } from 'app/navigation/useCurrentRoute';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { AlertContext } from './AlertContext';
import { CurrentAlert } from './CurrentAlert';
import { createAlertController } from './createAlertController';
import { modalReducer } from './modalReducer';
import { processModalConditions } from './processModalConditions';
import { scheduleReducer } from './scheduleReducer';
import { useAllAppIsRead } from './useAllAppIsRead';

const POSTPONED_CHECK_MS = 10_000;

/** Owns every app-wide alert: one at a time, shown at once or scheduled for its turn. */
export function ActionAlertProvider({ children }: { children: ReactNode }) {
  const [alert, dispatchAlert] = useReducer(modalReducer, { show: false });
  const [scheduledAlerts, dispatchSchedule] = useReducer(scheduleReducer, new Map());
  const [controller] = useState(() => createAlertController(dispatchAlert, dispatchSchedule));
  const { isAllAppReady: isReady } = useAllAppIsRead();
  const route = useCurrentRoute();

  useEffect(() => {
    if (isReady && route && !alert.show) controller.showBest(processModalConditions(scheduledAlerts, route));
  }, [isReady, route, alert, scheduledAlerts, controller]);

  useEffect(() => {
    if (route) LoggerService.debug('Modals route', route);
  }, [route]);

  // A session can expire under an open alert, which may name a professional or hold what the person has written.
  const userId = useAppSelector(sessionSelectorUserId);
  useEffect(() => (userId ? controller.hide : undefined), [userId, controller]);

  useInterval(controller.wakePostponed, POSTPONED_CHECK_MS);

  const { show, hide, schedule } = controller;
  const config = alert.show ? alert.info : undefined;
  return (
    <AlertContext value={{ config, show, hide, schedule, scheduledAlerts, isReady }}>
      {children}
      <CurrentAlert alert={alert} controller={controller} />
    </AlertContext>
  );
}
