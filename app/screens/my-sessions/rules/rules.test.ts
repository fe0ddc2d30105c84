import type { Appointment } from 'app/services/appointments/Appointment';
import { anAppointment } from 'testing/anAppointment';
import { ruleFooterMainLine, ruleMainLineFirstAction } from './actionLines';
import { addressLine, mapLink } from './address';
import { cardLook, formatDayAppointment, getProfessionalSuggestionsByHistory, isTooLateToStart } from './cardRules';
import type { SessionCardVariant } from './SessionCardVariants';

const office = { professionalAddress: { street: 'Rua A' } };

test.each<[SessionCardVariant, Partial<Appointment>, string | undefined, string[]]>([
  ['next-session', { status: 'new' }, 'make-payment', ['cancel-session']],
  ['next-session', { status: 'new', ...office }, 'make-payment', ['open-map']],
  ['next-session', { status: 'reserved' }, 'make-payment', []],
  ['next-session', { status: 'invite' }, 'confirm-invitation', ['refuse-invitation', 'reschedule-invitation']],
  ['next-session', { status: 'reschedule' }, 'confirm-rescheduling', []],
  ['next-session', { canCancel: true }, 'start-session', ['reschedule', 'cancel-session']],
  ['next-session', { canCancel: false }, 'start-session', ['reschedule', 'data-sharing-accesses']],
  ['next-session', { canCancel: true, ...office }, 'rating-session', ['open-map']],
  ['next-session', { professionalAddress: { street: '' } }, 'rating-session', ['reschedule', 'data-sharing-accesses']],
  ['next-session', { status: 'reschedule_request' }, undefined, []],
  ['history', {}, 'rating-session', ['generate-receipt', 'data-sharing-accesses']],
  [
    'history',
    { cantEmitReceipt: true, cantEmitMedicalDeclarationB2B: false, ...office },
    'rating-session',
    ['generate-declaration', 'open-map'],
  ],
  ['history', { cantEmitReceipt: true }, 'rating-session', ['generate-receipt', 'data-sharing-accesses']],
  ['history', { status: 'new' }, undefined, []],
])('a card of the %s list with %j offers %s and %j', (variant, facts, first, footer) => {
  const appointment = anAppointment(facts);
  expect(ruleMainLineFirstAction(appointment, variant)).toBe(first);
  expect(ruleFooterMainLine(appointment, variant).footerActions.map(({ type }) => type)).toEqual(footer);
});

test.each<[Partial<Appointment>, string[]]>([
  [{}, []],
  [{ recurringScheduleId: 5 }, ['RECURRING_SCHEDULING']],
  [{ status: 'reserved' }, ['AWAITING_PAYMENT']],
  [{ status: 'reserved', recurringScheduleId: 5 }, ['RECURRING_SCHEDULING', 'AWAITING_PAYMENT']],
])('the strip above a session with %j tells whether it is still to be paid: %j', (facts, badges) => {
  expect(cardLook(anAppointment(facts)).badges).toEqual(badges);
});

test.each([
  [
    {
      street: 'Rua A',
      number: '21',
      postalCode: '80010-000',
      complement: 'Sala 3',
      neighborhood: 'Centro',
      city: 'Curitiba',
      state: 'PR',
    },
    'Rua A, 21, 80010-000 Sala 3 - Centro, Curitiba - PR',
  ],
  [{ city: 'São Paulo', state: 'SP' }, 'São Paulo - SP'],
])('the address line of %j', (address, line) => expect(addressLine(address)).toBe(line));

test.each([
  [{ latitude: -25.4, longitude: -49.2 }, 'android', 'geo:0,0?q=-25.4,-49.2'],
  [{ latitude: -25.4, longitude: -49.2 }, 'ios', 'maps:0,0?q=@-25.4,-49.2'],
  [
    { latitude: 0, longitude: -49.2, street: 'A & B', city: 'Lapa' },
    'ios',
    'https://maps.apple.com/?q=A%20%26%20B%20%20%20Lapa',
  ],
] as const)('the map of %j on %s', (address, os, link) => expect(mapLink(address, os)).toBe(link));

test.each([
  [-600, false],
  [100.99, false],
  [101, true],
])('%d minutes after the start, too late is %s', (minutes, isTooLate) => {
  expect(isTooLateToStart('2030-01-01T10:00:00Z', Date.parse('2030-01-01T10:00:00Z') + minutes * 60_000)).toBe(
    isTooLate,
  );
});

test.each(['2025-03-01T23:30:00.000Z', '2025-03-01 23:30:00', '2025-03-02T00:30:00+01:00'])(
  '%s is shown on the phone’s clock',
  (day) => {
    expect(formatDayAppointment(anAppointment({ day }))).toEqual({ dayFormatted: '01/03/25', hourFormatted: '20:30' });
  },
);

test('suggests the first session of each of five professionals', () => {
  const history = [...'AABCDEF'].map((professionalId, id) => anAppointment({ id, professionalId }));
  expect(getProfessionalSuggestionsByHistory(history).map(({ id }) => id)).toEqual([0, 2, 3, 4, 5]);
});
