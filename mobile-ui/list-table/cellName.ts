import type { TableCardCellProps } from './TableCardCellProps';

/** What the controls in and around a cell call it when they are read aloud. */
export function cellName({ accessibilityLabel, title }: Pick<TableCardCellProps, 'accessibilityLabel' | 'title'>) {
  return accessibilityLabel ?? (typeof title === 'string' ? title : undefined);
}
