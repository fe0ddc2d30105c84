import { LoggerService } from 'app/config/logging/LoggerService';
import { locale } from 'app/platform/locale';
import type { Identifier } from 'app/services/Identifier';
import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import { MoodTrackerApi } from 'app/services/mood-tracker/MoodTrackerApi';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import isEqual from 'fast-deep-equal';

interface MoodDraft {
  emotion: MoodEmotion;
  reasons?: Identifier[];
  note?: string;
}

const DAY_MS = 24 * 60 * 60_000;
/** The phone's clock may be a little ahead of the server's. */
const CLOCK_MARGIN_MS = 10_000;

/**
 * The server cannot recognise a repeated save. So a second try of the same draft first looks in the diary for the
 * record of the first try, whose answer may have been lost. The day is no part of the draft: after midnight the second
 * try names one, which the first did not.
 */
export function createMoodSaver(): (draft: MoodDraft, target?: Date) => Promise<MoodRecord> {
  let unanswered: { draft: MoodDraft; since: number } | undefined;

  return async (draft, target) => {
    const earlier = isEqual(unanswered?.draft, draft) ? unanswered : undefined;
    unanswered = earlier ?? { draft, since: Date.now() };
    const isSameUser = watchSessionUser();
    const saved = earlier && (await findSaved(draft, earlier.since, target));
    // Sent now, the note would go into the diary of the next person on this phone.
    if (!isSameUser()) throw new Error('The session ended before the record was sent');

    const { emotion, reasons, note } = draft;
    const record = saved ?? (await MoodTrackerApi.track(locale.timeZone(), emotion.id, reasons, note, target));
    unanswered = undefined;
    return record;
  };
}

/** Finds nothing when the diary cannot be read: a record that is saved twice does less harm than one that is lost. */
async function findSaved(draft: MoodDraft, since: number, target?: Date): Promise<MoodRecord | undefined> {
  const from = (target?.getTime() ?? since) - DAY_MS;
  const to = (target?.getTime() ?? Date.now()) + DAY_MS;
  try {
    const { entriesByDay } = await MoodTrackerApi.getDiary(new Date(from), new Date(to), locale.timeZone());
    return entriesByDay
      .flatMap(({ entries }) => entries)
      .find((record) => Date.parse(record.createdDate) >= since - CLOCK_MARGIN_MS && isRecordOf(draft, record));
  } catch (error) {
    LoggerService.error(error, { scope: 'createMoodSaver' });
    return undefined;
  }
}

/** A record's reasons come without their ids, so only their number is compared. */
function isRecordOf({ emotion, reasons = [], note = '' }: MoodDraft, record: MoodRecord): boolean {
  return (
    record.emotion.taxonomyId === emotion.taxonomyId &&
    record.reasons.length === reasons.length &&
    (record.note ?? '').trim() === note.trim()
  );
}
