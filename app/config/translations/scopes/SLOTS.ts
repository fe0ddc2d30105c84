export const SLOTS = {
  ERROR_TITLE: 'Ocorreu um erro',
  NO_AVAILABILITY: 'Sem horários',
  DEPRECATED_AVAILABLE_NOW: 'Estou disponível. Consulte-se agora!',
  AVAILABLE_NOW: 'Estou disponível. Faça uma sessão agora!',
  SCHEDULE_SESSION: 'Agendar sessão',
  SEE_MORE_SCHEDULES: 'Ver mais horários',
  SELECT_TIME: 'Selecione um horário para sua sessão:',
  CHOOSE: 'Escolher {{time}}',
  LOADING: 'Carregando os horários',
  LOAD_FAILED: 'Não conseguimos carregar os horários.',
  GIVEN_UP: {
    TITLE: 'Desfizemos a reserva anterior',
    BODY: 'A sessão das {{time}} com {{name}} ainda não estava paga e era no mesmo horário. Nada foi cobrado.',
  },
  HELD: {
    TITLE: 'Sua sessão está reservada',
    BODY: 'Falta só confirmar. Toque aqui para continuar.',
  },
  NEXT_SLOT: {
    TEXT: 'Próximo horário: {{time}}',
    TIME_FORMAT: 'MMM, DD, HH:mm',
  },
};
