import type { RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';
import type { IAppointmentRecord } from 'local-service/data/appointments';
import type { IRecurringScheduleRecord } from 'local-service/data/recurringSchedules';
import { Refusal } from 'local-service/http/Refusal';
import type { Service } from 'local-service/Service';
import {
  appointmentsOf,
  awaitsPayment,
  canCancel,
  cancelAppointment,
  holdAppointment,
  isBookable,
  paidAppointmentsOf,
  payAppointment,
  requireFreeTime,
} from './appointments';
import { describeSubscription } from './describeSubscription';
import { MINUTE_MS, WEEK_MS } from './durations';
import { findProfessional } from './findProfessional';
import { priceOfSession } from './priceOfSession';
import { subscriptionsOf } from './subscriptionsOf';

type Series = IRecurringScheduleRecord;
type Frequency = Series['frequency'];

/** A month counts four weeks, so that the weekday stays. */
const WEEKS: Record<Frequency, number> = { weekly: 1, biweekly: 2, monthly: 4 };
/** How many sessions are booked when a series starts or moves. This service books no further ones. */
const SESSIONS_AHEAD = 3;
/** How long a new series is reported as still being processed, as it would be by the real server. */
const PROCESSING_MS = MINUTE_MS;

export const seriesOf = (service: Service, userId: string) =>
  service.state.recurringSchedules.filter((series) => series.userId === userId);

/** A paid session can start a series, if the plan allows that and there is none with the professional yet. */
export function canStartSeries(service: Service, session: IAppointmentRecord): boolean {
  const { userId, professionalId, status, isRightNow } = session;
  const hasSeries = seriesOf(service, userId).some((series) => series.professionalId === professionalId);
  return status === 'paid' && !isRightNow && !hasSeries && planOf(service, userId) !== undefined;
}

/** The latest session that can start a series. */
export const sessionToRepeat = (service: Service, userId: string) =>
  paidAppointmentsOf(service, userId).findLast((session) => canStartSeries(service, session));

/** A repeated request, as after a lost answer, returns the series that the first one has made. */
export function startSeries(service: Service, session: IAppointmentRecord, frequency: Frequency, start?: Date): Series {
  const { userId, professionalId, isInPerson } = session;
  const originSessionDate = start?.toISOString() ?? session.startsAt;
  const standing = seriesOf(service, userId).find((series) => series.professionalId === professionalId);
  if (standing?.frequency === frequency && standing.originSessionDate === originSessionDate) return standing;
  if (standing) throw new Refusal(409, 'RecurringScheduleExists', 'Você já tem uma recorrência com essa pessoa.');
  if (!canStartSeries(service, session)) {
    throw new Refusal(409, 'RecurringScheduleNotAllowed', 'Esta sessão não pode virar uma recorrência no seu plano.');
  }
  if (start) requireFreeTime(service, userId, findProfessional(professionalId), start);

  const createdAt = service.now().toISOString();
  const series = { id: service.nextId(), userId, professionalId, frequency, originSessionDate, isInPerson, createdAt };
  service.state.recurringSchedules.push(series);
  bookAhead(service, series);
  return series;
}

export function moveSeries(service: Service, series: Series, frequency: Frequency, start: Date): void {
  requireFreeTime(service, series.userId, findProfessional(series.professionalId), start);
  cancelComingSessions(service, series);
  Object.assign(series, { frequency, originSessionDate: start.toISOString() });
  bookAhead(service, series);
}

/** Returns whether all were cancelled: a session that is about to start stays. */
export function cancelComingSessions(service: Service, series: Series): boolean {
  const now = service.now();
  const coming = appointmentsOf(service, series.userId).filter(
    ({ recurringScheduleId, status, startsAt }) =>
      recurringScheduleId === series.id && status !== 'cancelled' && new Date(startsAt) > now,
  );
  const cancellable = coming.filter((session) => awaitsPayment(session) || canCancel(session, now));
  for (const session of cancellable) cancelAppointment(session, now);
  return cancellable.length === coming.length;
}

export function describeSeries(service: Service, series: Series): RecurringSchedule {
  const { id, professionalId, frequency, originSessionDate, createdAt } = series;
  const isProcessing = createdAt !== undefined && service.now().getTime() < Date.parse(createdAt) + PROCESSING_MS;
  return {
    id,
    professionalId,
    frequency,
    originSessionDate,
    professionalAddress: series.isInPerson ? findProfessional(professionalId).office : undefined,
    blockedAt: isProcessing ? createdAt : undefined,
  };
}

function planOf(service: Service, userId: string) {
  const held = subscriptionsOf(service, userId).find(({ active, plan }) => active && plan.acceptRecurringSchedule);
  return service.state.subscriptions.find(({ id }) => id === held?.id);
}

/** Skips times that are taken. A credit pays for a session that costs nothing more; others await payment. */
function bookAhead(service: Service, series: Series): void {
  const { userId, isInPerson } = series;
  const professional = findProfessional(series.professionalId);
  const plan = planOf(service, userId);

  for (const start of comingStarts(series, service.now())) {
    if (!isBookable(service, userId, professional, start)) continue;
    const session = holdAppointment(service, userId, professional, start);
    Object.assign(session, { status: 'reserved', recurringScheduleId: series.id, isInPerson });

    const { price, minutes, listPrice, noShowPrice } = priceOfSession(professional, plan && describeSubscription(plan));
    if (!plan || price > 0) continue;
    payAppointment(session, {
      price,
      minutes,
      noShowPrice: noShowPrice ? listPrice : undefined,
      subscriptionId: plan.id,
    });
    plan.spentOn = [...(plan.spentOn ?? []), session];
  }
}

function comingStarts({ frequency, originSessionDate }: Series, now: Date): Date[] {
  const [origin, step] = [Date.parse(originSessionDate), WEEKS[frequency] * WEEK_MS];
  const passed = Math.max(0, Math.ceil((now.getTime() - origin) / step));
  return Array.from({ length: SESSIONS_AHEAD }, (_, index) => new Date(origin + (passed + index) * step));
}
