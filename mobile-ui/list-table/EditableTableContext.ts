import { createContext } from 'react';

/** The one editing state that all editable lists and the navigation bar share. */
export interface IEditableTable {
  editing: boolean;
  selectAll: boolean;
  /** The `data` of the selected rows, in the order in which they were chosen. */
  selectedItems: readonly unknown[];
  startEditing(): void;
  /** Also clears the selection. */
  finishEditing(): void;
  setSelectAll(): void;
  unSelectAll(): void;
}

/** Empty outside the provider, so that a navigation bar can stand anywhere. */
export const ListTableEditableContext = createContext<Partial<IEditableTable>>({});
