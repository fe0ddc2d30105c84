import { dayAt } from './dayAt';
import { PROFESSIONALS } from './professionals';

export function seedRecurringSchedules(now: Date) {
  const originSessionDate = dayAt(now, -11, 19);
  return [{ id: 1, userId: 'bruno', professionalId: PROFESSIONALS.rafael.id, frequency: 'weekly', originSessionDate }];
}
