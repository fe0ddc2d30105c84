export const CALENDAR = {
  CELLS: 'D',
  CELLS_KEY: 'YYYY-MM-DD',
  DAYS: 'dddd',
  HEADER: 'MMMM YYYY',
  CHOOSE_DAY: 'Escolher dia',
  CLOSE: 'Fechar calendário',
  PREVIOUS_MONTH: 'Mês anterior',
  NEXT_MONTH: 'Próximo mês',
  SPOKEN: {
    DAY: 'dddd, D [de] MMMM [de] YYYY',
    TODAY: 'hoje',
    RANGE_START: 'início do período',
    IN_RANGE: 'dentro do período',
    RANGE_END: 'fim do período',
  },
};
