import { createContext } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import type { ScheduledAlert, ScheduledAlerts } from './ScheduledAlert';

export interface AlertContextValue {
  /** The alert on screen. */
  config?: ActionAlertInfo;
  /** Shows an alert at once, in place of the one on screen. */
  show: (info: ActionAlertInfo) => void;
  hide: () => void;
  schedule: (entry: ScheduledAlert) => void;
  scheduledAlerts: ScheduledAlerts;
  /** The app and the welcome flow are both ready; prompts wait for it. */
  isReady: boolean;
}

export const AlertContext = createContext<AlertContextValue | undefined>(undefined);
