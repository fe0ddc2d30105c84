export const INITIAL_RECEPTION = {
  ACTIONS: {
    CLOSE: 'Fechar',
    CONTINUE: 'Continuar',
    SEND: 'Enviar',
  },
  FAILURE: {
    BODY: 'Tente de novo em instantes.',
    TITLE: 'Algo não deu certo',
  },
  MODAL: {
    BODY: 'Suas respostas ajudam {{professionalName}} a preparar a primeira sessão. Se sair agora, elas não ficam salvas.',
    LEAVE: 'Sair sem responder',
    STAY: 'Continuar respondendo',
    TITLE: 'Quer sair agora?',
    WITHOUT_NAME: 'quem vai atender você',
  },
  STEPS: {
    DIFFICULTIES: {
      TITLE: 'O que tem sido mais difícil neste momento da sua vida?',
    },
    MEDICINES: {
      TITLE: 'Você toma ou já tomou algum remédio para a saúde mental?',
      WHICH_MEDICINE: 'Qual remédio?',
    },
    OPTIONS: {
      NO: 'Não',
      YES: 'Sim',
    },
    REASONS: {
      ERROR: 'Escreva o motivo para continuar.',
      LOAD_FAILED: 'Não conseguimos carregar os motivos.',
      OTHER_OPTION: 'Outro motivo',
      TITLE: 'O que traz você à terapia?',
    },
    SUBTITLE: 'Conte só o que quiser. Você pode deixar em branco.',
    THERAPY: {
      TITLE: 'Você já fez terapia antes?',
    },
  },
  SUCCESS: {
    SUBTITLE: 'Elas ajudam quem vai atender você a preparar a primeira sessão.',
    TITLE: 'Respostas enviadas',
  },
};
