export const PELLIX_BOT = {
  ERROR: {
    MESSAGE: 'Tentar de novo',
    TITLE: 'A conversa foi interrompida.',
  },
  BROKEN_MESSAGE: '-- Erro ao carregar mensagem --',
  PICTURE: 'Imagem',
  REPLY: {
    DATE: 'Inserir Data',
    EMAIL: 'Email',
    FIELD: 'Sua resposta',
    INVALID_EMAIL: 'Email inválido',
    SEND: 'Enviar resposta',
    SHORT_PASSWORD: 'Palavra-passe precisa de pelo menos 6 caractéres.',
    WITHOUT_WORDS: 'Continuar',
  },
  SHARE: 'Compartilhar mensagem',
  SHARE_TITLE: 'Dica Velmori',
  TYPING: 'Escrevendo',
};
