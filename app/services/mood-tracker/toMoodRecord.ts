/*
 * Turns one untyped entry of a reply into a mood record with both dates filled in.
 */
import { withoutNulls } from 'app/services/withoutNulls';
import { isRecord } from 'app/utils/isRecord';
import { recordsOf } from 'app/utils/recordsOf';
import type { MoodRecord } from './MoodRecord';

/** A record needs an emotion with a name. One without its dates belongs to `day`. */
export function toMoodRecord(record: unknown, day: string): MoodRecord | undefined {
  if (!isRecord(record) || !isRecord(record.emotion) || !record.emotion.name) return undefined;
  // Nulls must go before the spread below, where `icon: null` would overwrite the default ''.
  const { emotion, reasons, ...fields } = withoutNulls(record as Partial<MoodRecord>);
  // The two dates stand in for each other first, and `day` is used only when both are absent.
  const createdDate = fields.createdDate ?? fields.targetDate ?? day;
  return {
    ...fields,
    emotion: { icon: '', ...emotion },
    reasons: recordsOf(reasons).filter(({ name }) => name),
    createdDate,
    targetDate: fields.targetDate ?? createdDate,
  } as MoodRecord;
}
