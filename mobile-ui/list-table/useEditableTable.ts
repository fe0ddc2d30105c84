import { useContext } from 'react';
import { type IEditableTable, ListTableEditableContext } from './EditableTableContext';

const isProvided = (table: Partial<IEditableTable>): table is IEditableTable => table.editing !== undefined;

export function useEditableTable(): IEditableTable {
  const table = useContext(ListTableEditableContext);
  if (!isProvided(table)) throw new Error('useEditableTable should be used inside a TableList.EditableProvider');
  return table;
}
