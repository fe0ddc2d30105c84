import { LoggerService } from 'app/config/logging/LoggerService';
import { useInterval } from 'app/hooks/useInterval';
import { mayBeCovered, useInFront } from 'app/navigation/inFront';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { type ReactNode, useEffect, useEffectEvent, useReducer, useState } from 'react';
import { AlertContext } from './AlertContext';
import { CurrentAlert } from './CurrentAlert';
import { createAlertController, hasPlaceOn } from './createAlertController';
import { modalReducer } from './modalReducer';
import { fitsScreen, processModalConditions } from './processModalConditions';
import { scheduleReducer } from './scheduleReducer';
import { useAllAppIsRead } from './useAllAppIsRead';

const POSTPONED_CHECK_MS = 10_000;
/** How long a screen is in front before prompts show on it: a link may be about to open another screen. */
const SETTLING_MS = 1000;

/** Owns every app-wide alert: one at a time, shown at once or scheduled for its turn. */
export function ActionAlertProvider({ children }: { children: ReactNode }) {
  const [alert, dispatchAlert] = useReducer(modalReducer, { show: false });
  const [scheduledAlerts, dispatchSchedule] = useReducer(scheduleReducer, new Map());
  const [controller] = useState(() => createAlertController(dispatchAlert, dispatchSchedule));
  const { isAllAppReady: isReady } = useAllAppIsRead();
  const route = useInFront();
  const [settledRoute, setSettledRoute] = useState('');
  const mayPrompt = isReady && route !== '' && settledRoute === route && mayBeCovered(route);

  const leavePlace = useEffectEvent(() => {
    if (!alert.show) return;
    const prompt = alert.scheduleId && scheduledAlerts.get(alert.scheduleId);
    if (!hasPlaceOn(alert.info, route) || (prompt && !fitsScreen(prompt, route))) controller.stepBack(alert);
  });
  useEffect(() => {
    if (!route) return;
    LoggerService.debug('Modals route', route);
    leavePlace();
    const timer = setTimeout(() => setSettledRoute(route), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [route]);

  useEffect(() => {
    if (!alert.show && route) controller.showWaiting();
  }, [alert, route, controller]);

  // Comes after the waiting alerts: one of them would replace the prompt, and so use up its only turn.
  useEffect(() => {
    if (mayPrompt && !alert.show) controller.showBest(processModalConditions(scheduledAlerts, route));
  }, [mayPrompt, route, alert, scheduledAlerts, controller]);

  // An alert may name a professional or hold what the person has written, so it ends with the session, expired or not.
  const userId = useAppSelector(sessionSelectorUserId);
  useEffect(() => (userId ? controller.endSession : undefined), [userId, controller]);

  useInterval(controller.wakePostponed, POSTPONED_CHECK_MS);

  const { show, hide, hideThese, schedule } = controller;
  const config = alert.show ? alert.info : undefined;
  return (
    <AlertContext value={{ config, show, hide, hideThese, schedule, scheduledAlerts, isReady }}>
      {children}
      <CurrentAlert alert={alert} controller={controller} />
    </AlertContext>
  );
}
