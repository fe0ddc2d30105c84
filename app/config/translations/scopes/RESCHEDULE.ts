export const RESCHEDULE = {
  NEXT_SCHEDULE: 'Próximo horário: ',
  RESCHEDULE: 'Confirme seu novo horário',
  RESCHEDULE_TO: 'Sua sessão será alterada para {{date}}',
  BLOCKED_NEW_CLIENTS: 'Esse especialista está com a agenda fechada para novos clientes no momento.',
  MORE_OTHER_OPTIONS: 'Veja outras opções',
  UNAVAILABLE_DATE: 'Dia selecionado indisponível',
  NO_SLOTS: 'Sem horários',
};
