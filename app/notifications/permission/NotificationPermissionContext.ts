import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { createContext } from 'react';
import type { AuthorizationStatus } from './AuthorizationStatus';

export interface NotificationPermissionState {
  /** Reads the permission again, and gives whether it is granted. */
  check: () => Promise<boolean>;
  /** True until the first reading has ended, and during every later one. */
  checking: boolean;
  granted: boolean;
  /** Asks for the permission or, where it was refused for good, explains how to give it. */
  request: () => Promise<boolean>;
  /** Refused for good: the system will not ask again. */
  rejected: boolean;
  status: AuthorizationStatus;
  /** Shows the alert that leads to the phone's settings. */
  displayError: (info?: ActionAlertInfo) => void;
  openSetting: () => void;
}

export const NotificationPermissionContext = createContext<NotificationPermissionState | undefined>(undefined);
