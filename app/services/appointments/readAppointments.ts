import { readList } from 'app/services/readList';
import { isRecord } from 'app/utils/isRecord';
import type { Appointment, AppointmentPage } from './Appointment';

function isAppointment(record: unknown): record is Appointment {
  if (!isRecord(record)) return false;
  const hasId = typeof record.id === 'string' || typeof record.id === 'number';
  return hasId && [record.status, record.day, record.dayEnd].every((field) => typeof field === 'string');
}

export function readAppointment(reply: unknown): Appointment {
  if (!isAppointment(reply)) throw new Error('The reply holds no appointment');
  return reply;
}

export function readAppointmentPage(reply: unknown): AppointmentPage {
  const page = isRecord(reply) ? reply : {};
  const items = readList(page.items, (record) => (isAppointment(record) ? record : undefined), 'appointments');
  return { items, total: typeof page.total === 'number' ? page.total : items.length };
}
