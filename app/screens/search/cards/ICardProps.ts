import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { Identifier } from 'app/services/Identifier';
import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import type { Professional } from 'app/services/professionals/Professional';
import type { Dayjs } from 'dayjs';

/** What the list gives a card of either design. The list recycles its cards, so they copy nothing of this. */
export interface ICardProps {
  data: Professional;
  /** The day whose free times are shown. */
  date: Dayjs;
  /** From 0. */
  searchPosition: number;
  trackerParams: TrackerParams;
  selectedSubscriptionId?: Identifier;
  /** Moves the whole list to the day of a slot. */
  changeDates: (slot: AvailabilitySlot) => void;
  toggleBookmark: (professional: Professional) => unknown;
  isLoadingBookmark: boolean;
}
