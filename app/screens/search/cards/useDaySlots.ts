import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import type { SlotBounds } from 'app/services/professionals/AvailabilitySlotsResult';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';

const toSlot = ({ start, end }: SlotBounds): AvailabilitySlot => ({ start: dayjs(start), end: dayjs(end) });

/** One day's free times. Those of another day or person never stand in for them, not even after a failure. */
export function useDaySlots(professionalId: Identifier, date: Dayjs) {
  const start = date.startOf('day');
  const { data, error, isLoading, reload } = useRequest(
    async (signal) => {
      const end = date.endOf('day').millisecond(0);
      const reply = await ProfessionalSearchService.findAvailabilitySlots(professionalId, start, end, { signal });
      return {
        slots: reply.availabilitySlots.map(toSlot),
        nextSlot: reply.nextSlot ? toSlot(reply.nextSlot) : undefined,
      };
    },
    [professionalId, start.valueOf()],
    { scope: 'search.slots' },
  );
  const shown = error ? undefined : data;
  return {
    availabilitySlots: shown?.slots ?? [],
    nextSlot: shown?.nextSlot,
    isLoading,
    hasFailed: Boolean(error),
    loadSlots: reload,
  };
}
