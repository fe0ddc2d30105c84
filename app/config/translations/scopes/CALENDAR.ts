export const CALENDAR = {
  CELLS: null,
  CELLS_KEY: null,
  DAYS: null,
  HEADER: null,
};
