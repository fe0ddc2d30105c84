/** The index of a time, the toggle, or an empty place. */
export type Cell = number | 'toggle' | null;

const COLUMNS = 4;
const COLLAPSED_ROWS = 2;

/** Rows of four. If there are more times than fit into two rows, the last cell becomes the toggle "more" or "less". */
export function layOutSlots(count: number, isCollapsed: boolean): Cell[][] {
  const rowsNeeded = Math.ceil((count + 1) / COLUMNS);
  const rows = isCollapsed ? Math.min(rowsNeeded, COLLAPSED_ROWS) : rowsNeeded;
  const toggleAt = count > COLUMNS * COLLAPSED_ROWS ? rows * COLUMNS - 1 : undefined;
  const cellAt = (index: number): Cell => {
    if (index === toggleAt) return 'toggle';
    return index < count ? index : null;
  };
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: COLUMNS }, (_, column) => cellAt(row * COLUMNS + column)),
  );
}
