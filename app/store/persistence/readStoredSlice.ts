import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { isRecord } from 'app/utils/isRecord';
import type { SlicePersistence, StoredFields } from './SlicePersistence';
import { unreadRecords } from './unreadRecords';

const BEFORE_EVERY_VERSION = -1;

/** The slice's stored fields in their current version; nothing when there are none that can be used. */
export async function readStoredSlice<State>(persistence: SlicePersistence<State>): Promise<StoredFields | undefined> {
  const storageKey = `persist:${persistence.key}`;
  let text: string | null;
  try {
    text = await unreadRecords.read(storageKey, () => storage.get(storageKey));
  } catch (error) {
    LoggerService.error(error, { scope: 'readStoredSlice', key: persistence.key });
    return undefined;
  }

  try {
    if (!text) return undefined;
    const fields = migrate(decode(text), persistence);
    if (!persistence.fits(fields)) throw new TypeError('Unexpected shape');
    return fields;
  } catch (error) {
    // Only the name of the error: a parser's message quotes the text, which may be about the user's health.
    LoggerService.error(new Error(`The stored "${persistence.key}" could not be read and was dropped.`), {
      scope: 'readStoredSlice',
      reason: error instanceof Error ? error.name : 'unknown',
    });
    return undefined;
  }
}

/** redux-persist writes a record of JSON texts, one for each field. */
function decode(text: string): StoredFields {
  const texts: unknown = JSON.parse(text);
  if (!isRecord(texts)) throw new TypeError('Not a record');
  return Object.fromEntries(Object.entries(texts).map(([field, json]) => [field, JSON.parse(String(json))]));
}

function migrate<State>({ _persist, ...fields }: StoredFields, { version, migrations = {} }: SlicePersistence<State>) {
  const storedVersion =
    isRecord(_persist) && typeof _persist.version === 'number' ? _persist.version : BEFORE_EVERY_VERSION;
  // Whole-number keys are listed in ascending order.
  return Object.entries(migrations)
    .filter(([target]) => Number(target) > storedVersion && Number(target) <= version)
    .reduce((stored, [, step]) => step(stored), fields);
}
