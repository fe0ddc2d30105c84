import type { IAppointmentRecord } from './appointments';
import { dayAt } from './dayAt';

/** What is stored of a subscription. Its status follows from that (`describeSubscription`). */
export interface ISubscriptionRecord {
  id: string;
  userId: string;
  planId: string;
  currentPeriodStartsAt?: string;
  currentPeriodEndsAt: string;
  validationCode?: string;
  acceptedTermsAt?: string;
  canceledAt?: string;
  /** The sessions that its credits have paid for. One that is cancelled gives its credit back. */
  spentOn?: IAppointmentRecord[];
}

export function seedSubscriptions(now: Date): ISubscriptionRecord[] {
  const seeds = [
    { userId: 'bruno', planId: 'horizonte', validationCode: 'bruno@exemplo.com.br' },
    { userId: 'carla', planId: 'horizonte' },
    { userId: 'diego', planId: 'ipe', validationCode: 'diego@exemplo.com.br' },
    { userId: 'elisa', planId: 'cuidado-sessoes' },
    { userId: 'gabriela', planId: 'semanal' },
    { userId: 'heitor', planId: 'acolher' },
    // If a period had started, the app would take Lia from her questionnaires to the booking of a screening session.
    { userId: 'lia', planId: 'acolher', currentPeriodStartsAt: undefined },
    { userId: 'marcos', planId: 'membro-mensal' },
    { userId: 'marcos', planId: 'quinzenal' },
    { userId: 'elisa', planId: 'cuidado' },
    { userId: 'rui', planId: 'orienta' },
  ];
  const period = { currentPeriodStartsAt: dayAt(now, -12, 0), currentPeriodEndsAt: dayAt(now, 18, 0) };
  return seeds.map((seed, index) => ({ id: String(index + 1), ...period, ...seed }));
}
