export const ERROR_FEEDBACK = {
  MESSAGES: {
    CONNECTION: 'Sem conexão com a internet',
    NOT_FOUND: 'Não encontramos o que você procurou',
    UNKNOWN: 'Algo deu errado. Tente de novo.',
  },
};
