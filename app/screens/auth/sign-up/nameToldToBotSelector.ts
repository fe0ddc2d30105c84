import type { RootState } from 'app/store/RootState';

/** The name that a visitor has given in the conversation with the triage bot, or the empty text. */
export function nameToldToBotSelector({ contextFlow }: RootState): string {
  const names = (contextFlow.data ?? []).map(({ contextVariables }) => contextVariables?.displayName);
  return names.find((name): name is string => typeof name === 'string' && name !== '') ?? '';
}
