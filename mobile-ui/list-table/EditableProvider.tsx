import { loadLateModule, whenLatePartArrives } from 'app/platform/latePart';
import { type ReactNode, useEffect, useState } from 'react';
import { ListTableEditableContext } from './EditableTableContext';
import { useEditingState } from './useEditingState';

const loadView = () => loadLateModule('editingOverlays');

/** The editing state of every list in the app. Its sheets and its panel are fetched when the first one is needed. */
export function EditableProvider({ children }: { children: ReactNode }) {
  const [{ swipeOptions, contextMenu, onBulkAction, ...state }, operations] = useEditingState();
  const [view, setView] = useState<Awaited<ReturnType<typeof loadView>>>();
  const needsView = !view && (state.editing || state.swipeOptionsShowing || state.contextMenuShowing);

  useEffect(() => {
    if (!needsView) return;
    loadView()
      .catch(() => whenLatePartArrives().then(loadView))
      .then(setView);
  }, [needsView]);

  return (
    <ListTableEditableContext value={{ ...state, ...operations }}>
      {children}
      {view && (
        <view.EditingOverlays swipeOptions={swipeOptions} contextMenu={contextMenu} onBulkAction={onBulkAction} />
      )}
    </ListTableEditableContext>
  );
}
