import type { SwipeOption } from './SwipeOption';
import type { ActionIcon } from './withIconDefaults';

/** "button" runs and closes the row; "delete" collapses the row and then runs; "options" asks in a sheet first. */
export type EditableActionType = 'button' | 'delete' | 'options';

export interface EditableAction<Data = unknown> {
  id: string;
  type: EditableActionType;
  /** Resolves to something truthy when it has succeeded. */
  action(type: EditableActionType, id: string, data: Data, option?: SwipeOption): Promise<unknown>;
  icon?: ActionIcon;
  text?: string;
  /** What a screen reader calls a button that has no `text`. */
  accessibilityLabel?: string;
  options?: readonly SwipeOption[];
  colorOverride?: string;
}
