import { listIn } from 'app/services/listIn';
import { readList } from 'app/services/readList';
import { withZone } from 'app/services/withZone';
import { dayjs } from 'app/utils/dates';
import { isRecord } from 'app/utils/isRecord';
import type { AvailabilitySlot } from './AvailabilitySlot';

/** Two ISO 8601 texts. */
export interface SlotBounds {
  start: string;
  end: string;
}

export interface AvailabilitySlotsResult {
  availabilitySlots: SlotBounds[] | null;
  /** May lie outside the period that was asked for. */
  nextSlot?: SlotBounds | null;
  total: number;
}

function toSlot(record: unknown): AvailabilitySlot | undefined {
  const { start, end } = isRecord(record) ? record : {};
  if (typeof start !== 'string' || typeof end !== 'string') return undefined;
  return { start: dayjs(withZone(start)), end: dayjs(withZone(end)) };
}

export function readSlots(reply: AvailabilitySlotsResult) {
  return {
    slots: readList(listIn(reply, 'availabilitySlots'), toSlot, 'free times'),
    nextSlot: toSlot(reply.nextSlot),
  };
}
