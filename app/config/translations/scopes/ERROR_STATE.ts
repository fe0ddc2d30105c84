export const ERROR_STATE = {
  MESSAGE: 'Confira a conexão e tente de novo.',
  RETRY_LABEL: 'Tentar de novo',
  TITLE: 'Não conseguimos carregar',
};
