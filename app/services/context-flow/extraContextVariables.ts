import { storage } from 'app/platform/storage';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';
import type { ContextVariables } from './ContextFlowMessage';

const KEY = 'ADDITIONAL_CONTEXT_VARIABLES';

/** Leaves word for the bot, such as a recorded mood. It travels with the next fetch of the log. */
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
