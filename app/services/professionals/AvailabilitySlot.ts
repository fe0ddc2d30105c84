import type { Dayjs } from 'dayjs';

export interface AvailabilitySlot {
  start: Dayjs;
  end: Dayjs;
}
