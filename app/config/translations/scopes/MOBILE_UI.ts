export const MOBILE_UI = {
  EDITOR: {
    EDITING_LABEL: 'Selecionados: {{selected}}',
    SELECT_ALL: 'Selecionar tudo',
  },
  CLOSE_NOTICE: 'Fechar aviso',
  LEARN_MORE: 'Saber mais',
  LOADING: 'Carregando',
  KEYBOARD: { PREVIOUS: 'Campo anterior', NEXT: 'Próximo campo', DONE: 'Pronto' },
};
