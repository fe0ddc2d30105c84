export const DATES_FORMAT = {
  DAY: null,
  MONTH: null,
  YEAR: null,
};
