export const SOS = {
  NAV_TITLE: 'Ajuda urgente',
  BUTTON_LABEL: 'Falar com alguém agora',
  BUTTON_TALK_TO_US_LABEL: 'Falar com a equipe Velmori',
  LOADING_LABEL: 'Procurando quem possa atender você…',
  ITEMS: {
    FIRST: 'Para momentos de **crise ou sofrimento intenso**, a qualquer hora do dia.',
    SECOND: 'Você entra em uma fila de atendimento por vídeo. **Avisamos no app** quando a conversa começar.',
  },
  ERROR: {
    BUTTON_LABEL: 'Tentar de novo',
    BUTTON_SUPPORT_LABEL: 'Pedir ajuda pelo WhatsApp',
    ITEMS: {
      FIRST: 'Não conseguimos colocar você na fila. Confira a conexão e tente de novo.',
      SECOND: 'Se não der certo, **fale com a nossa equipe** ou ligue para o CVV, no **188**.',
    },
  },
  HEADER: {
    HOME: { TITLE: 'Estamos com você', SUBTITLE: 'Você não precisa passar por isso sem apoio.' },
    SUCCESS: { TITLE: 'Recebemos seu pedido', SUBTITLE: 'Pedir ajuda foi um passo importante.' },
    ERROR: { TITLE: 'Não deu certo desta vez', SUBTITLE: 'Ainda há caminhos para falar com alguém agora.' },
    SUPPORT: { TITLE: 'Fale com a nossa equipe', SUBTITLE: 'Respondemos pelo WhatsApp.' },
  },
  PUBLIC_LINES: {
    TITLE: 'Em risco agora? Ligue de graça, 24 horas:',
    CVV: 'CVV 188',
    SAMU: 'SAMU 192',
    CALL_CVV: 'Ligar para o CVV: 188',
    CALL_SAMU: 'Ligar para o SAMU: 192',
  },
  ALERTS: {
    STARTED: 'Seu atendimento emergencial começou!',
    IN_PROGRESS: 'Você tem um atendimento em andamento!',
    MAYBE_STARTED: 'Pode ser a sua vez na fila',
    MAYBE_STARTED_BODY: 'Ficamos sem conexão com o atendimento. Toque para conferir.',
    BODY: 'Acesse a tela de chamada para falar com o profissional.',
    GO_TO_CALL: 'Ir para chamada',
    CANCELED: 'Seu atendimento foi interrompido. Você pode pedir de novo.',
  },
  SUPPORT: {
    NAV_TITLE: 'Suporte',
    BUTTON_LABEL: 'Abrir o WhatsApp',
    OPEN_FAILED: 'Não conseguimos abrir o WhatsApp.',
    ITEMS: {
      FIRST: 'Converse com a equipe que acompanha o seu cuidado.',
      SECOND: 'Tire dúvidas sobre sua jornada, suas sessões ou o atendimento urgente.',
    },
  },
  VIDEO_CONFERENCE: {
    NAV_TITLE: 'Atendimento urgente',
    CONFIRM_FEEDBACK: 'Seu atendimento continua. Mantenha o app aberto para receber o aviso.',
    CLOSE_CONFIRM: {
      TITLE: 'Quer sair desta tela?',
      MESSAGE: 'Você não perde o seu lugar. Avisamos no app quando alguém entrar na chamada.',
      YES: 'Sair da tela',
      NO: 'Continuar aqui',
    },
  },
};
