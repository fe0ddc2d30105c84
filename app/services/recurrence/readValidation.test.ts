import { readValidation } from './readValidation';

const appointment = { id: 5, date: '2030-03-05T12:00:00Z', professional: { id: 1, name: 'Helena Martins' } };

test.each([
  ['whole', {}, 'Helena Martins'],
  ['whose professional has no name', { professional: { id: 1, name: null } }, 'Profissional'],
  ['without its professional', { professional: null }, 'Profissional'],
  ['without its start', { date: null }, undefined],
])('an offer about a session %s', (_case, fields, name) => {
  const answer = { recurringSchedule: true, data: { appointment: { ...appointment, ...fields } } } as never;
  const { recurringSchedule, data } = readValidation(answer);
  expect(data?.appointment?.professional.name).toBe(name);
  expect(recurringSchedule).toBe(name !== undefined);
});
