/** The index of a time, the toggle, or an empty place. */
export type Cell = number | 'toggle' | null;

const COLUMNS = 4;
const COLLAPSED_ROWS = 2;

/** Rows of four. More times than two rows hold bring a toggle, in the last cell that is drawn. */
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
