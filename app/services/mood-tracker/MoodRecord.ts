import type { Identifier } from 'app/services/Identifier';

export interface MoodRecord {
  id: Identifier;
  emotion: { taxonomyId: Identifier; name: string; icon: string };
  reasons: { name: string }[];
  note?: string;
  /** When the record was made, in ISO 8601. */
  createdDate: string;
  /** The day that the record is about, which may be an earlier one. */
  targetDate: string;
}

export interface MoodDiaryDay {
  date: string;
  entries: MoodRecord[];
}
