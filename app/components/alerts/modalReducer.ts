import type { ActionAlertInfo } from './ActionAlertInfo';

export const AlertActions = { show: 'SHOW', hide: 'HIDE' } as const;

/** Each shown alert has a new `key`, so that a late `hide` of an earlier alert does not close the present one. */
export interface ShownAlert {
  show: true;
  key: number;
  info: ActionAlertInfo;
  /** Present only when the prompt scheduler has shown the alert. */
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
