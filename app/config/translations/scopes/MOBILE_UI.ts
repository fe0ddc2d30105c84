export const MOBILE_UI = {
  EDITOR: {
    EDITING_LABEL: 'Selecionados: {{selected}}',
    SELECT_ALL: 'Selecionar tudo',
  },
};
