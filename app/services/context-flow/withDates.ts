import type { ContextFlowMessage } from './ContextFlowMessage';

const hasDate = ({ createdAt }: ContextFlowMessage) => !Number.isNaN(Date.parse(createdAt));

/** The log is sorted by date, so a message without one takes that of its neighbour, and stays beside it. */
export function withDates(messages: ContextFlowMessage[]): ContextFlowMessage[] {
  const now = new Date().toISOString();
  return messages.map((message, place) => {
    if (hasDate(message)) return message;
    const neighbour = messages.slice(0, place).findLast(hasDate) ?? messages.slice(place).find(hasDate);
    return { ...message, createdAt: neighbour?.createdAt ?? now };
  });
}
