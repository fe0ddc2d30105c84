import { dayjs } from 'app/utils/dates';

/** Whether one ISO moment falls on a later calendar day than another, in the device's zone. */
export function isAfterDay(candidate: string, reference: string): boolean {
  return dayjs(candidate).isAfter(reference, 'day');
}
