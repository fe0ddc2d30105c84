export const ERROR_MODAL = {
  ACTION: 'Entendi',
  DESCRIPTION: 'Não conseguimos concluir agora. Tente de novo em instantes.',
  TITLE: 'Algo deu errado',
};
