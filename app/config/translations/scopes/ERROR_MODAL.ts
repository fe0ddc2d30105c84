export const ERROR_MODAL = {
  ACTION: 'Tentar de novo',
  DESCRIPTION: 'Não conseguimos concluir agora. Tente de novo em instantes.',
  TITLE: 'Algo deu errado',
};
