import { createContext } from 'react';
import type { BulkEditAction, IBulkEditSettings } from './BulkEditAction';
import type { SwipeOption } from './SwipeOption';

type OpenMenu = (options: readonly SwipeOption[], onSelectItem: (option: SwipeOption) => void) => void;

export interface IEditingState {
  editing: boolean;
  deleting: boolean;
  /** Some row shows its swipe buttons. */
  swipeActive: boolean;
  /** A finger is moving a row. */
  swiping: boolean;
  selectAll: boolean;
  /** The `data` of the selected rows, in the order in which they were chosen. */
  selectedItems: readonly unknown[];
  swipeOptionsShowing: boolean;
  contextMenuShowing: boolean;
  bulkActions?: readonly BulkEditAction[];
}

/** These keep their identity for as long as the provider lives. */
export interface IEditingOperations {
  startEditing(): void;
  /** Also clears the selection. */
  finishEditing(): void;
  startDeleting(): void;
  finishDeleting(): void;
  setSwipeActive(): void;
  setSwipeInactive(): void;
  setStartSwiping(): void;
  setStopSwiping(): void;
  setSelectAll(): void;
  unSelectAll(): void;
  /** Items are told apart by their content, so a row that was fetched anew stays the same row. */
  setItemSelected(...items: unknown[]): void;
  setItemNotSelected(...items: unknown[]): void;
  displaySwipeOptions: OpenMenu;
  hideSwipeOptions(): void;
  setContextMenu: OpenMenu;
  hideContextMenu(): void;
  bulkEditActionSettings(settings: IBulkEditSettings): void;
}

/** The one editing state that all editable lists and the navigation bar share. */
export interface IEditableTable extends IEditingState, IEditingOperations {}

/** Empty outside the provider, so that a navigation bar can stand anywhere. */
export const ListTableEditableContext = createContext<Partial<IEditableTable>>({});
