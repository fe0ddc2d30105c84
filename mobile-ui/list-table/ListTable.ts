/*
 * Gathers the card container, its cell, the editing provider and the editing hook under one name.
 */
import { EditableProvider } from './EditableProvider';
import { TableCardCell } from './TableCardCell';
import { TableContainer } from './TableContainer';
import { useEditableTable } from './useEditableTable';

export const ListTable = { Container: TableContainer, CardCell: TableCardCell, EditableProvider, useEditableTable };
