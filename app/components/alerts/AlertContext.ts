import { createContext } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import type { ScheduledAlert, ScheduledAlerts } from './ScheduledAlert';

export interface AlertContextValue {
  /** The alert on screen. */
  config?: ActionAlertInfo;
  /** Shows an alert in place of the one on screen: at once, or as soon as it may cover what is in front. */
  show: (info: ActionAlertInfo) => void;
  /** Ends the alert on screen, except one with `belongsTo: 'person'`, which only `hideThese` ends. */
  hide: () => void;
  hideThese: (testIDs: readonly string[]) => void;
  schedule: (entry: ScheduledAlert) => void;
  scheduledAlerts: ScheduledAlerts;
  /** Whether the app and the welcome flow are both ready. Prompts wait for that. */
  isReady: boolean;
}

export const AlertContext = createContext<AlertContextValue | undefined>(undefined);
