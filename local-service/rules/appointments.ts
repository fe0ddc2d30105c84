/*
 * Books, pays, moves and cancels sessions, and tells which times are free. The records live in
 * `service.state.appointments` and are changed in place. Every search here goes through
 * `allAppointments`, which first cancels what has run out, so no timer is needed. The functions
 * that take a record trust its status, so a caller should look it up just before paying or
 * cancelling.
 */
import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import type { Identifier } from 'app/services/Identifier';
import type { IAppointmentRecord } from 'local-service/data/appointments';
import type { IProfessionalRecord } from 'local-service/data/professionals';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import type { Service } from 'local-service/Service';
import { MINUTE_MS } from './durations';
import { findProfessional } from './findProfessional';
import { priceOfSession } from './priceOfSession';
import { isTaken, workingTimes } from './workingTimes';

/** How long an unpaid booking holds its time. */
export const HOLD_MINUTES = 15;
/** A paid session can be moved or cancelled until this long before its start. */
const NOTICE_MINUTES = 4 * 60;
/**
 * A `reserved` appointment awaits payment too, but `hasLapsed` does not end it.
 */
const AWAITING_PAYMENT: AppointmentStatus[] = ['new', 'reserved', 'invite'];

/**
 * Negative minutes go back in time, which is how the notice is counted from the start.
 */
const plus = (instant: string, minutes: number) => new Date(Date.parse(instant) + minutes * MINUTE_MS);

export const endOf = ({ startsAt, minutes }: IAppointmentRecord) => plus(startsAt, minutes);

/** Everybody's appointments, in the order of time. Holds and invitations that have run out are cancelled first. */
function allAppointments(service: Service): IAppointmentRecord[] {
  const { appointments } = service.state;
  for (const appointment of appointments) if (hasLapsed(appointment, service.now())) appointment.status = 'cancelled';
  // The copy keeps the order of the state as it is. The records in it are the same objects, so
  // changing one changes the state.
  return [...appointments].sort((a, b) => Date.parse(a.startsAt) - Date.parse(b.startsAt));
}

export const appointmentsOf = (service: Service, userId: string | undefined) =>
  allAppointments(service).filter((appointment) => appointment.userId === userId);

/** Past and coming sessions. One for which the professional proposes another time still counts as paid. */
export const paidAppointmentsOf = (service: Service, userId: string | undefined) =>
  appointmentsOf(service, userId).filter(({ status }) => status === 'paid' || status === 'reschedule');

/** Somebody else's appointment gets the same answer as one that does not exist. */
export const requireAppointment = (service: Service, userId: string, id: Identifier) =>
  found(
    appointmentsOf(service, userId).find((appointment) => appointment.id === Number(id)),
    'AppointmentNotFound',
  );

export const awaitsPayment = ({ status }: IAppointmentRecord) => AWAITING_PAYMENT.includes(status);

/**
 * The limit itself is too late: a session at 18:00 can be cancelled at 13:59 but not at 14:00.
 */
export const canCancel = ({ status, startsAt }: IAppointmentRecord, now: Date) =>
  status === 'paid' && now < plus(startsAt, -NOTICE_MINUTES);

/**
 * A session can be moved once, and under the same notice as a cancellation.
 */
export const canReschedule = (appointment: IAppointmentRecord, now: Date) =>
  canCancel(appointment, now) && !appointment.wasRescheduled;

/** Books a free time, or without `start` a session right now, and holds it until it is paid. */
export function holdAppointment(
  service: Service,
  userId: string,
  professional: IProfessionalRecord,
  start?: Date,
): IAppointmentRecord {
  // A session right now is not compared with the working hours; the professional has to be online
  // and not taken at this moment.
  if (start) requireFreeTime(service, userId, professional, start);
  else if (!professional.isOnline || isTaken(allAppointments(service), professional.id, service.now())) {
    throw new Refusal(409, 'ProfessionalUnavailable', 'Não dá para começar agora. Escolha um dos horários livres.');
  }
  const { minutes, price } = priceOfSession(professional);
  // Length and price are written into the record at booking, and `payAppointment` can still
  // replace them.
  const appointment: IAppointmentRecord = {
    id: service.nextId(),
    userId,
    professionalId: professional.id,
    status: 'new',
    startsAt: (start ?? service.now()).toISOString(),
    createdAt: service.now().toISOString(),
    isRightNow: !start,
    minutes,
    price,
  };
  service.state.appointments.push(appointment);
  return appointment;
}

/** Marks a booking as paid. Refused when it is paid already, or when its hold has run out. */
export function payAppointment(
  appointment: IAppointmentRecord,
  terms: Partial<Pick<IAppointmentRecord, 'price' | 'minutes' | 'noShowPrice' | 'subscriptionId'>> = {},
): void {
  // This check has to come first. A cancelled booking does not await payment either, and would be
  // told that it is already paid.
  if (appointment.status === 'cancelled') {
    throw new Refusal(409, 'AppointmentExpired', 'A reserva deste horário terminou. Escolha o horário de novo.');
  }
  if (!awaitsPayment(appointment)) throw new Refusal(409, 'AppointmentAlreadyPaid', 'Esta sessão já está paga.');
  // The status is assigned last. Terms that are left out keep the values from the booking, but one
  // passed as undefined overwrites its value.
  Object.assign(appointment, terms, { status: 'paid' });
}

export function cancelAppointment(appointment: IAppointmentRecord, now: Date): void {
  // An unpaid booking can be dropped at any time, a paid one only with notice. Sessions in another
  // status are refused, so cancelling twice fails.
  if (!awaitsPayment(appointment) && !canCancel(appointment, now)) {
    throw new Refusal(409, 'AppointmentCannotBeCancelled', 'Esta sessão não pode mais ser cancelada.');
  }
  appointment.status = 'cancelled';
}

export function moveAppointment(service: Service, appointment: IAppointmentRecord, start: Date): void {
  // The session still holds its old time during this check, so moving it to the same start is
  // refused. The notice is not checked here; `canReschedule` answers that.
  requireFreeTime(service, appointment.userId, findProfessional(appointment.professionalId), start);
  appointment.startsAt = start.toISOString();
}

/**
 * Stops a step that was chosen from an outdated list, when the appointment has changed since.
 */
export function requireStatus(appointment: IAppointmentRecord, status: AppointmentStatus): void {
  if (appointment.status !== status) {
    throw new Refusal(409, 'AppointmentStatusChanged', 'Esta sessão mudou. Atualize a lista e confira.');
  }
}

/** The starts between two instants that the professional works and that nobody holds. */
export function freeTimes(service: Service, professional: IProfessionalRecord, from: Date, to: Date): Date[] {
  const held = allAppointments(service);
  // A start equal to the present instant no longer counts as free.
  return workingTimes(professional, from, to).filter(
    (start) => start > service.now() && !isTaken(held, professional.id, start),
  );
}

/**
 * Asks for a range of one instant, so `workingTimes` has to include both ends. It applies the same
 * two tests as `requireFreeTime`, but returns false instead of refusing.
 */
export const isBookable = (service: Service, userId: string, professional: IProfessionalRecord, start: Date) =>
  freeTimes(service, professional, start, start).length > 0 && !hasSessionAt(service, userId, start);

export function requireFreeTime(
  service: Service,
  userId: string,
  professional: IProfessionalRecord,
  start: Date,
): void {
  // The professional's calendar is checked before the person's own, so when both are in the way
  // the answer is `SlotUnavailable`.
  if (freeTimes(service, professional, start, start).length === 0) {
    throw new Refusal(409, 'SlotUnavailable', 'Este horário acabou de ser ocupado. Escolha outro.');
  }
  if (hasSessionAt(service, userId, start))
    throw new Refusal(400, 'AppointmentAtSameTime', 'Você já tem uma sessão neste horário.');
}

/**
 * Starts are compared as instants, not as text, so two spellings of the same time match. A
 * cancelled session does not block its time.
 */
const hasSessionAt = (service: Service, userId: string, start: Date) =>
  appointmentsOf(service, userId).some(
    (own) => own.status !== 'cancelled' && Date.parse(own.startsAt) === start.getTime(),
  );

function hasLapsed({ status, createdAt, inviteExpiresAt }: IAppointmentRecord, now: Date): boolean {
  // A booking made at 10:00 lapses at exactly 10:15. An invitation still stands at the instant it
  // expires, and one without an expiry does not lapse.
  if (status === 'new') return now >= plus(createdAt, HOLD_MINUTES);
  return status === 'invite' && inviteExpiresAt !== undefined && now > new Date(inviteExpiresAt);
}
