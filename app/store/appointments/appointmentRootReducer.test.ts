import { AppointmentsActionCreators as Appointments } from './AppointmentsActionCreators';
import { appointmentRootReducer as reduce } from './appointmentRootReducer';

test.each([
  ['find', undefined],
  ['findByProfessional', undefined],
  ['refresh', []],
] as const)('while %s runs, the list is %j', (load, items) => {
  const loaded = reduce(undefined, Appointments[load].success({ items: [], total: 0 }));
  expect(reduce(loaded, Appointments[load].request())).toMatchObject({ isLoading: true, items });
});

test.each([
  ['reschedule', 'Reagendamento efetuado com sucesso'],
  ['rescheduleCancel', 'Reagendamento cancelado com sucesso'],
  ['rescheduleConfirm', 'Reagendamento efetuado com sucesso'],
  ['rescheduleInvitationConfirm', 'Horário do convite alterado com sucesso'],
  ['cancelInvite', 'Convite cancelado com sucesso'],
  ['cancel', 'Sua sessão foi cancelada.'],
] as const)('%s is busy, then fails or says "%s"', (name, text) => {
  const { request, success, failure } = Appointments[name];
  const busy = reduce(undefined, request());
  const failed = reduce(busy, failure('down'));

  expect(busy.reschedule).toEqual({ isLoading: true });
  expect(failed).toMatchObject({ error: 'down', reschedule: { isLoading: false, rescheduleSuccess: false } });
  expect(reduce(failed, success())).toMatchObject({ error: undefined, reschedule: { rescheduleSuccess: text } });
});
