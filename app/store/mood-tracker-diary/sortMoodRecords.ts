import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';

/** Sorts in place, newest first. */
export function sortMoodRecords(records: MoodRecord[]): MoodRecord[] {
  return records.sort((a, b) => Date.parse(b.createdDate) - Date.parse(a.createdDate));
}
