import type { IInputConditions } from './InputState';
import { inputStatus } from './inputStatus';

export interface IMessageProps {
  /** Help under the field. An error takes its place. */
  message?: string;
  /** No line under the field at all, neither for the error nor for the help. */
  disableErrorMessage?: boolean;
}

/** The text of the line under a field. */
export function shownMessage(field: IInputConditions & IMessageProps): string | undefined {
  if (field.disableErrorMessage) return undefined;
  if (inputStatus(field) !== 'error') return field.message || undefined;
  return typeof field.error === 'string' ? field.error : undefined;
}
