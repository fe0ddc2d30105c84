import isEqual from 'fast-deep-equal';
import { type Dispatch, type SetStateAction, useState } from 'react';
import type { IBulkEditSettings } from './BulkEditAction';
import type { IEditingOperations, IEditingState } from './EditableTableContext';
import type { SwipeOption } from './SwipeOption';

export interface IMenu {
  options: readonly SwipeOption[];
  onSelectItem(option: SwipeOption): void;
}

/** What only the sheets and the bulk panel need. */
export interface IOverlayContents {
  swipeOptions?: IMenu;
  contextMenu?: IMenu;
  onBulkAction?: IBulkEditSettings['callback'];
}

type State = IEditingState & IOverlayContents;

const INITIAL_STATE: State = {
  editing: false,
  deleting: false,
  swipeActive: false,
  swiping: false,
  selectAll: false,
  selectedItems: [],
  swipeOptionsShowing: false,
  contextMenuShowing: false,
};

export function useEditingState(): [State, IEditingOperations] {
  const [state, setState] = useState(INITIAL_STATE);
  const [operations] = useState(() => operationsOn(setState));
  return [state, operations];
}

const holds = (items: readonly unknown[], item: unknown) => items.some((other) => isEqual(other, item));

function operationsOn(setState: Dispatch<SetStateAction<State>>): IEditingOperations {
  const set = (change: Partial<State>) => setState((state) => ({ ...state, ...change }));

  // Every row reports as it comes and goes; mostly that changes nothing and must redraw nothing.
  function select(next: (selected: readonly unknown[]) => unknown[]) {
    setState((state) => {
      const selectedItems = next(state.selectedItems);
      return selectedItems.length === state.selectedItems.length ? state : { ...state, selectedItems };
    });
  }

  return {
    startEditing: () => set({ editing: true }),
    finishEditing: () => set({ editing: false, selectAll: false, selectedItems: [] }),
    startDeleting: () => set({ deleting: true }),
    finishDeleting: () => set({ deleting: false }),
    setSwipeActive: () => set({ swipeActive: true }),
    setSwipeInactive: () => set({ swipeActive: false }),
    setStartSwiping: () => set({ swiping: true }),
    setStopSwiping: () => set({ swiping: false }),
    setSelectAll: () => set({ selectAll: true }),
    unSelectAll: () => set({ selectAll: false }),
    setItemSelected: (...items) => select((old) => [...old, ...items.filter((item) => !holds(old, item))]),
    setItemNotSelected: (...items) => select((old) => old.filter((item) => !holds(items, item))),
    displaySwipeOptions: (options, onSelectItem) =>
      set({ swipeOptions: { options, onSelectItem }, swipeOptionsShowing: true }),
    hideSwipeOptions: () => set({ swipeOptionsShowing: false }),
    setContextMenu: (options, onSelectItem) =>
      set({ contextMenu: { options, onSelectItem }, contextMenuShowing: true }),
    hideContextMenu: () => set({ contextMenuShowing: false }),
    bulkEditActionSettings: ({ actions, callback }) => set({ bulkActions: actions, onBulkAction: callback }),
  };
}
