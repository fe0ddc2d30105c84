import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BulkEditAction } from './BulkEditAction';
import type { EditableAction } from './EditableAction';
import type { SwipeOption } from './SwipeOption';

/** `Data` is the type of the cells' `data`. */
export interface TableContainerProps<Data = unknown> {
  title?: string;
  error?: string | { message?: string } | null;
  /** Needs `editableActions` too; an empty list of them leaves only the selection. */
  editable?: boolean;
  editableActions?: readonly EditableAction<Data>[];
  /** A swipe beyond the buttons runs the last action. */
  commitSwipeRightActive?: boolean;
  bulkEditable?: boolean;
  /** These and their handler are read when editing starts. */
  bulkEditActions?: readonly BulkEditAction[];
  onBulkEditAction?(id: string, selectedItems: readonly Data[]): unknown;
  /** Offers the editable actions in each row's menu, in place of `contextActions`. */
  useActionsAsContextActions?: boolean;
  contextActions?: readonly SwipeOption[];
  contextActionSelected?(option: SwipeOption, data: Data): unknown;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Card cells; anything else is dropped. */
  children?: ReactNode;
}
