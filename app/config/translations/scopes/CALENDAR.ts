export const CALENDAR = {
  CELLS: 'D',
  CELLS_KEY: 'YYYY-MM-DD',
  DAYS: 'dddd',
  HEADER: 'MMMM [de] YYYY',
};
