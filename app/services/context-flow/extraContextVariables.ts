import { storage } from 'app/platform/storage';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';
import type { ContextVariables } from './ContextFlowMessage';

const KEY = 'ADDITIONAL_CONTEXT_VARIABLES';

/** Keeps something for the bot to know, such as a recorded mood, until the next fetch of the log takes it along. */
export function putExtraContextVariables(variables: object): Promise<void> {
  return storage.set(KEY, JSON.stringify(variables));
}

export async function getExtraContextVariables(): Promise<ContextVariables> {
  const stored = parseJson(await storage.get(KEY));
  return isRecord(stored) ? stored : {};
}

export function clearExtraContextVariables(): Promise<void> {
  return storage.remove(KEY);
}
