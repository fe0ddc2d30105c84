import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import { useContext, useEffect, useEffectEvent } from 'react';
import { ListTableEditableContext } from './EditableTableContext';
import type { TableContainerProps } from './TableContainerProps';

/** A list's share in the app's editing: it brings its bulk actions, and ends editing when nothing is left to edit. */
export function useListEditing(list: TableContainerProps) {
  const table = useContext(ListTableEditableContext);
  const { editing, finishEditing, bulkEditActionSettings } = table;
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

  // The editing panel and menus belong to no screen: they would lie over the next one, where nothing can close them.
  const isInFront = useIsScreenInFront();
  const leave = useEffectEvent(() => {
    if (!editable) return;
    if (editing) finishEditing?.();
    if (table.contextMenuShowing) table.hideContextMenu?.();
    if (table.swipeOptionsShowing) table.hideSwipeOptions?.();
  });
  useEffect(() => (isInFront ? () => void leave() : undefined), [isInFront]);
}
