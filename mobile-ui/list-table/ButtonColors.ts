/*
 * Gives each type of swipe action its background colour; the `Record` makes a type without a
 * colour a compile error.
 */
import { Color } from 'mobile-ui/colors/Color';
import type { EditableActionType } from './EditableAction';

export const ButtonColors: Record<EditableActionType, string> = {
  button: Color.Semantic.Warning,
  delete: Color.Semantic.Danger,
  options: Color.Background[500],
};
