import type { ContextFlowMessage, PendingAnswer } from 'app/services/context-flow/ContextFlowMessage';

type ListItem = { key: string } & (
  | { divider: string }
  | { message: ContextFlowMessage | PendingAnswer; delayIndex?: number }
);

const dayOf = (message?: ContextFlowMessage) => message && new Date(message.createdAt).getDate();

/** The rows, newest first. Among the first `enteringCount` rows, the bot's messages enter one after another. */
export function makeListItems(log: ContextFlowMessage[], pending: PendingAnswer | null, enteringCount = 0): ListItem[] {
  const items = log.flatMap((message, index): ListItem[] => {
    const row = { key: JSON.stringify(message.id), message };
    const day = dayOf(message);
    const opensDay = Boolean(day) && day !== dayOf(log[index - 1]);
    return opensDay ? [{ key: `divider-${row.key}`, divider: message.createdAt }, row] : [row];
  });
  if (pending) items.push({ key: 'pending', message: pending });

  return items.reverse().map((item, delayIndex) => {
    const isEntering = delayIndex < enteringCount && 'message' in item && !item.message.inputReceived;
    return isEntering ? { ...item, delayIndex } : item;
  });
}
