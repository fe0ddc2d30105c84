import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import { dayAt } from './dayAt';
import { type IProfessionalRecord, PROFESSIONALS } from './professionals';

/** What is stored of a session. What can be done with the session follows from it (`rules/appointments.ts`). */
export interface IAppointmentRecord {
  id: number;
  userId: string;
  professionalId: number;
  status: AppointmentStatus;
  startsAt: string;
  minutes: number;
  createdAt: string;
  price: number;
  noShowPrice?: number;
  /** The subscription that pays for the session. */
  subscriptionId?: string;
  recurringScheduleId?: number;
  isRightNow?: boolean;
  isInPerson?: boolean;
  rated?: boolean;
  wasRescheduled?: boolean;
  /** The new start that the professional proposes, while the status is "reschedule". */
  proposedStart?: string;
  inviteExpiresAt?: string;
}

type Seed = Omit<IAppointmentRecord, 'id'>;

/** Joana has a session in every state. The others have only paid ones, and all but Nina have rated the past ones. */
export function seedAppointments(now: Date): IAppointmentRecord[] {
  const { helena, rafael, luana, otavio, camila, alex } = PROFESSIONALS;

  const one = (
    userId: string,
    professional: IProfessionalRecord,
    day: number,
    hour: number,
    more?: Partial<Seed>,
  ): Seed => ({
    userId,
    professionalId: professional.id,
    status: 'paid',
    startsAt: dayAt(now, day, hour),
    minutes: 50,
    createdAt: dayAt(now, Math.min(day, 0) - 6, hour),
    price: professional.priceOneHour,
    rated: day < 0,
    ...more,
  });

  const seeds = [
    ...[-20, -13, -6, 1].map((day) => one('ana', helena, day, 15)),
    ...[-11, -4, 3].map((day) =>
      one('bruno', rafael, day, 19, { subscriptionId: '1', price: 0, recurringScheduleId: day > -11 ? 1 : undefined }),
    ),
    ...[-9, -2, 5].map((day) => one('elisa', helena, day, 9, { subscriptionId: '4', price: 0 })),

    ...[-75, -68].map((day) => one('joana', luana, day, 10)),
    one('joana', otavio, -61, 11, { isInPerson: true }),
    one('joana', alex, -54, 18, { rated: false }),
    ...[-19, -12, -5].map((day) => one('joana', helena, day, 17)),
    one('joana', helena, 2, 17),
    one('joana', camila, 3, 12, { status: 'new', createdAt: now.toISOString() }),
    one('joana', rafael, 4, 14, { status: 'invite', inviteExpiresAt: dayAt(now, 3, 14) }),
    one('joana', luana, 5, 10, { status: 'reschedule', proposedStart: dayAt(now, 6, 11) }),
    one('joana', otavio, 7, 11, { isInPerson: true }),
    one('joana', helena, 9, 17, { status: 'reserved' }),

    one('nina', luana, -1, 16, { rated: false }),
  ];
  return seeds.map((seed, index) => ({ id: 501 + index, ...seed }));
}
