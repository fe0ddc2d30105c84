import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { useEditableTable } from './useEditableTable';

/** A row's place in the app's selection, where it is known by the content of its `data`. */
export function useRowSelection(data: unknown) {
  const { selectedItems, selectAll, setItemSelected, setItemNotSelected } = useEditableTable();
  // An equal copy of the data must not count as a change in the effects below.
  const [item, setItem] = useState(() => data);
  if (!isEqual(item, data)) setItem(() => data);

  useEffect(() => {
    if (selectAll) setItemSelected(item);
    else setItemNotSelected(item);
  }, [selectAll, item, setItemSelected, setItemNotSelected]);

  // What has left the list must not be hit by the next bulk action.
  useEffect(() => () => setItemNotSelected(item), [item, setItemNotSelected]);

  const isSelected = selectedItems.some((other) => isEqual(other, data));
  return { isSelected, toggle: () => (isSelected ? setItemNotSelected(data) : setItemSelected(data)) };
}
