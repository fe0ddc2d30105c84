export const ACTION_PLANS = {
  ACTIVITIES: {
    MARK_DONE: 'Concluir: {{title}}',
    DETAILS: 'Detalhes: {{title}}',
    CONCLUDE: {
      CONFIRMATION: {
        BODY: '{{professionalName}} vai saber que você fez esta atividade, e vocês podem conversar sobre ela na próxima sessão.',
        BODY_WITHOUT_NAME: 'Quem cuida de você vai saber que você fez esta atividade.',
        CANCEL_BTN: 'Ainda não',
        CONFIRM_BTN: 'Concluir atividade',
        TITLE: 'Você concluiu esta atividade?',
      },
      ERROR_MESSAGE: 'Não conseguimos concluir a atividade. Confira a conexão e tente de novo.',
      SUCCESS: {
        CLOSE_BTN: 'Voltar ao início',
        MESSAGE: 'Atividade concluída.\nCada passo conta!',
      },
    },
  },
};
