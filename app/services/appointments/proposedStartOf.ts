import type { Appointment } from './Appointment';

/** The new start that the professional proposes, while it waits for an answer. */
export function proposedStartOf({ status, reschedule }: Appointment): string | undefined {
  return (status === 'reschedule' && reschedule?.rescheduleUtcStartDate) || undefined;
}
