import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import { readSlots } from 'app/services/professionals/AvailabilitySlotsResult';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { Dayjs } from 'dayjs';

/** One day's free times. Another day's or professional's times never show instead, not even after a failure. */
export function useDaySlots(professionalId: Identifier, date: Dayjs) {
  const start = date.startOf('day');
  // The search stays open beneath a booking. A new session loads the times anew, or the booked one would stay on offer.
  const ownTimes = useAppSelector(({ appointments }) =>
    (appointments.items ?? []).flatMap((own) => (own.professionalId === professionalId ? own.day : [])).join(),
  );
  const { data, error, isLoading, reload } = useRequest(
    async (signal) => {
      const end = date.endOf('day').millisecond(0);
      return readSlots(await ProfessionalSearchService.findAvailabilitySlots(professionalId, start, end, { signal }));
    },
    [professionalId, start.valueOf(), ownTimes],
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
