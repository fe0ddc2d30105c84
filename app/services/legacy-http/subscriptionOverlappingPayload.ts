import { dayjs } from 'app/utils/dates';

interface Overlap {
  lastAppointment: string;
  nextAvailable: string;
}

/** Fills in the server's text for a session that would fall into the same period of a plan as an earlier one. */
export function subscriptionOverlappingPayload(text: string, { lastAppointment, nextAvailable }: Overlap): string {
  return fillInDate(fillInDate(text, 'last', lastAppointment), 'available', nextAvailable);
}

function fillInDate(text: string, prefix: string, dateTime: string): string {
  const date = dayjs(dateTime);
  return text
    .replace(`{{${prefix}Day}}`, date.format('D'))
    .replace(`{{${prefix}Month}}`, date.format('MMMM'))
    .replace(`{{${prefix}Time}}`, date.format('HH:mm'));
}
