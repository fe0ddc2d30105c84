import { withZone } from 'app/services/withZone';
import { dayjs } from 'app/utils/dates';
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

const toSlot = ({ start, end }: SlotBounds): AvailabilitySlot => ({
  start: dayjs(withZone(start)),
  end: dayjs(withZone(end)),
});

export function readSlots({ availabilitySlots, nextSlot }: AvailabilitySlotsResult) {
  return {
    slots: availabilitySlots === null ? [] : availabilitySlots.map(toSlot),
    nextSlot: nextSlot ? toSlot(nextSlot) : undefined,
  };
}
