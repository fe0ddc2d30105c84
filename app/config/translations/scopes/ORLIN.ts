export const ORLIN = {
  NAME: 'Orlin',
  CONVERSATION: 'Conversa com Orlin',
  CLEAR_CONVERSATION: 'Apagar a conversa',
  WAITLIST_TITLE: 'Descubra o futuro',
  LINK_ERROR: { TITLE: 'Erro ao abrir link', BODY: 'Não foi possível abrir o link' },
  ERROR: { TITLE: 'Não conseguimos abrir a conversa', MESSAGE: 'Confira a conexão e tente de novo.' },
  SIGNED_OUT: { TITLE: 'Entre para conversar', MESSAGE: 'A conversa com Orlin fica na sua conta.', ACTION: 'Entrar' },
};
