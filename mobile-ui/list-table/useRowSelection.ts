import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { useEditableTable } from './useEditableTable';

/** Whether a row is selected, and the press that changes it. Rows are told apart by the content of their `data`. */
export function useRowSelection(data: unknown) {
  const { selectedItems, selectAll, setItemSelected, setItemNotSelected } = useEditableTable();
  // An equal copy of the data must not count as a change in the effects below.
  const [item, setItem] = useState(() => data);
  if (!isEqual(item, data)) setItem(() => data);

  useEffect(() => {
    if (selectAll) setItemSelected(item);
    else setItemNotSelected(item);
  }, [selectAll, item, setItemSelected, setItemNotSelected]);

  // The next bulk action must not hit a row that has left the list.
  useEffect(() => () => setItemNotSelected(item), [item, setItemNotSelected]);

  const isSelected = selectedItems.some((other) => isEqual(other, data));
  return { isSelected, toggle: () => (isSelected ? setItemNotSelected(data) : setItemSelected(data)) };
}
