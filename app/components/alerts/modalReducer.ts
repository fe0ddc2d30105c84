import type { ActionAlertInfo } from './ActionAlertInfo';

export const AlertActions = { show: 'SHOW', hide: 'HIDE' } as const;

/** `key` is new each time an alert is shown, so that each mounts anew and a late `hide` leaves a newer one alone. */
export interface ShownAlert {
  show: true;
  key: number;
  info: ActionAlertInfo;
  /** Only for a prompt, which the scheduler has shown. */
  scheduleId?: string;
}

export type AlertState = ShownAlert | { show: false };

export type AlertAction =
  | { type: typeof AlertActions.show; payload: Omit<ShownAlert, 'show'> }
  | { type: typeof AlertActions.hide; payload: { key: number } };

export function modalReducer(state: AlertState, action: AlertAction): AlertState {
  if (action.type === AlertActions.show) return { show: true, ...action.payload };
  return state.show && state.key === action.payload.key ? { show: false } : state;
}
