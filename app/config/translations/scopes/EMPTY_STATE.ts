export const EMPTY_STATE = {
  MESSAGE: 'As novidades vão aparecer nesta tela.',
  RETRY_LABEL: 'Atualizar',
  TITLE: 'Nada por aqui ainda',
};
