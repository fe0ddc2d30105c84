/** `ok`: the new time was saved. `okc`: the rescheduling, or the invitation below, was cancelled. */
export const RESCHEDULE_MESSAGES = {
  ok: 'Reagendamento efetuado com sucesso',
  okc: 'Reagendamento cancelado com sucesso',
} as const;

export const INVITE_MESSAGES = {
  ok: 'Horário do convite alterado com sucesso',
  okc: 'Convite cancelado com sucesso',
} as const;
