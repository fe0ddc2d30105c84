export const DATES = {
  DAY: 'dia',
  DAYS: 'dias',
  WEEK: 'semana',
  WEEKS: 'semanas',
  MONTH: 'mês',
  MONTHS: 'meses',
  YEAR: 'ano',
  YEARS: 'anos',
};
