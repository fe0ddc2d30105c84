export const RESCHEDULE_INVITATION = {
  CONTENT: {
    ALERT: {
      NEW_DATE_FORMAT: 'dddd, D [de] MMMM [às] HH:mm',
      SUBTITLE: 'O convite passa para {{newStartDate}}. Em seguida, você conclui o pagamento.',
      TITLE: 'Confirme o novo horário',
    },
    DATE_FORMAT: 'dddd, D [de] MMMM [às] HH:mm',
    SELECT_NEW_DATE: 'Escolha abaixo o horário que fica melhor para você.',
    SUBTITLE: 'O convite é para:',
    TITLE: 'Mudar o horário do convite',
  },
  FAILURE: {
    BODY: 'O convite continua no horário de antes. Tente de novo.',
    TITLE: 'Não conseguimos mudar o horário',
  },
};
