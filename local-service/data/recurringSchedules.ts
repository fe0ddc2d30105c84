import { dayAt } from './dayAt';
import { PROFESSIONALS } from './professionals';

export const FREQUENCIES = ['weekly', 'biweekly', 'monthly'] as const;

/** An active series. Its sessions are the appointments that bear its id. */
export interface IRecurringScheduleRecord {
  id: number;
  userId: string;
  professionalId: number;
  frequency: (typeof FREQUENCIES)[number];
  originSessionDate: string;
  isInPerson?: boolean;
  createdAt?: string;
}

export function seedRecurringSchedules(now: Date): IRecurringScheduleRecord[] {
  const originSessionDate = dayAt(now, -11, 19);
  return [{ id: 1, userId: 'bruno', professionalId: PROFESSIONALS.rafael.id, frequency: 'weekly', originSessionDate }];
}
