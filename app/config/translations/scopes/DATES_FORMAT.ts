export const DATES_FORMAT = {
  DAY: 'DD',
  MONTH: 'MM',
  YEAR: 'AAAA',
};
