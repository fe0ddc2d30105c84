import { createContext } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import type { ScheduledAlert, ScheduledAlerts } from './ScheduledAlert';

export interface AlertContextValue {
  /** The alert on screen. */
  config?: ActionAlertInfo;
  /** Shows an alert in place of the one on screen: at once, or as soon as it may cover what is in front. */
  show: (info: ActionAlertInfo) => void;
  /** Ends the alert on screen. One about the person stays for `hideThese`. */
  hide: () => void;
  hideThese: (testIDs: readonly string[]) => void;
  schedule: (entry: ScheduledAlert) => void;
  scheduledAlerts: ScheduledAlerts;
  /** The app and the welcome flow are both ready; prompts wait for it. */
  isReady: boolean;
}

export const AlertContext = createContext<AlertContextValue | undefined>(undefined);
