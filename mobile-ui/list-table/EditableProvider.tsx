import { useLateModule } from 'app/hooks/useLateModule';
import type { ReactNode } from 'react';
import { ListTableEditableContext } from './EditableTableContext';
import { useEditingState } from './useEditingState';

/** The editing state of every list in the app. Its sheets and its panel are fetched when the first one is needed. */
export function EditableProvider({ children }: { children: ReactNode }) {
  const [{ swipeOptions, contextMenu, onBulkAction, ...state }, operations] = useEditingState();
  const hasOverlay = state.editing || state.swipeOptionsShowing || state.contextMenuShowing;
  const Overlays = useLateModule(
    (modules) => modules.editingOverlays().EditingOverlays,
    hasOverlay ? 'now' : 'not-yet',
  );

  return (
    <ListTableEditableContext value={{ ...state, ...operations }}>
      {children}
      {Overlays && <Overlays swipeOptions={swipeOptions} contextMenu={contextMenu} onBulkAction={onBulkAction} />}
    </ListTableEditableContext>
  );
}
