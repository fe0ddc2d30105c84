export const DATES = {
  DAY: null,
  DAYS: null,
  WEEK: null,
  WEEKS: null,
  MONTH: null,
  MONTHS: null,
  YEAR: null,
  YEARS: null,
};
