import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import { asyncActions } from 'app/store/asyncActions';

export const AvailabilitiesActionCreators = asyncActions(
  'FIND_AVAILABILITY_SLOTS_FOR_PROFESSIONAL',
  (availabilitySlots: AvailabilitySlot[], nextSlot?: AvailabilitySlot) => ({ availabilitySlots, nextSlot }),
);
