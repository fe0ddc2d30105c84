import type { RootState } from 'app/store/RootState';

export const recurrenceSelector = (state: RootState) => state.recurrence;
