import type { RootState } from 'app/store/RootState';
import { isRecord } from 'app/utils/isRecord';

/** The name that a visitor has given in the conversation with the triage bot, or the empty text. */
export function nameToldToBotSelector(state: RootState): string {
  const messages: unknown[] = state.contextFlow.data ?? [];
  return messages.map(displayNameIn).find(Boolean) ?? '';
}

function displayNameIn(message: unknown): string | undefined {
  const name = isRecord(message) && isRecord(message.contextVariables) && message.contextVariables.displayName;
  return typeof name === 'string' ? name : undefined;
}
