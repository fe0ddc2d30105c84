import { useContext, useEffect, useEffectEvent } from 'react';
import { ListTableEditableContext } from './EditableTableContext';
import type { TableContainerProps } from './TableContainerProps';

/** A list's share in the app's editing: it brings its bulk actions, and ends editing when nothing is left to edit. */
export function useListEditing(list: TableContainerProps) {
  const { editing, finishEditing, bulkEditActionSettings } = useContext(ListTableEditableContext);
  const { children, editable, bulkEditActions: actions, onBulkEditAction: callback } = list;
  const settings = editing && list.bulkEditable && actions && callback ? { actions, callback } : undefined;
  const hasSettings = settings !== undefined;
  const isEmpty = Array.isArray(children) ? children.length === 0 : !children;

  const register = useEffectEvent(() => settings && bulkEditActionSettings?.(settings));
  useEffect(() => {
    if (hasSettings) register();
  }, [hasSettings]);

  useEffect(() => {
    if (editing && isEmpty) finishEditing?.();
  }, [editing, isEmpty, finishEditing]);

  // Or the back key would leave the bulk panel on the screen below, where nothing can close it.
  const leave = useEffectEvent(() => editing && editable && finishEditing?.());
  useEffect(() => () => void leave(), []);
}
