import type { IInputConditions, InputStatus } from './InputState';

export function inputStatus({ focused, error, showErrorOnFocus, disabled }: IInputConditions): InputStatus {
  if (focused && !(error && showErrorOnFocus)) return 'focused';
  if (error) return 'error';
  return disabled ? 'disabled' : 'natural';
}
