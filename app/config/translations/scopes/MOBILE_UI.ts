export const MOBILE_UI = {
  EDITOR: {
    EDITING_LABEL: 'Selecionados: {{selected}}',
    SELECT_ALL: 'Selecionar tudo',
  },
  CLOSE_NOTICE: 'Fechar aviso',
  LEARN_MORE: 'Saber mais',
  LOADING: 'Carregando',
  KEYBOARD: { PREVIOUS: 'Campo anterior', NEXT: 'Próximo campo', DONE: 'Pronto' },
  ALERT: 'Aviso',
  BACK: 'Voltar',
  CLOSE: 'Fechar',
  NAV_BAR: {
    CANCEL: 'Cancelar',
    EDIT: 'Editar',
    HELP: 'Ajuda',
    SAVE: 'Salvar nos favoritos',
    SEARCH: 'Buscar',
    SETTINGS: 'Configurações',
    SHARE: 'Compartilhar',
    UNSAVE: 'Remover dos favoritos',
  },
};
