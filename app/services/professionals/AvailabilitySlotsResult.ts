/** Two ISO 8601 texts. */
export interface SlotBounds {
  start: string;
  end: string;
}

export interface AvailabilitySlotsResult {
  availabilitySlots: SlotBounds[];
  /** May lie outside the period that was asked for. */
  nextSlot?: SlotBounds | null;
  total: number;
}
