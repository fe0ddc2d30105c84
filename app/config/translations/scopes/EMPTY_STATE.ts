export const EMPTY_STATE = {
  MESSAGE: 'Quando houver novidades, elas aparecem aqui.',
  RETRY_LABEL: 'Atualizar',
  TITLE: 'Nada por aqui ainda',
};
