import type { Identifier } from 'app/services/Identifier';
import type { ContextFlowMessage } from './ContextFlowMessage';

const timeOf = ({ createdAt }: ContextFlowMessage) => Date.parse(createdAt) || 0;

/** Each id once, oldest first. Of two copies the earlier in the list wins; equal times come out reversed. */
export function normalizeMessages(messages: readonly ContextFlowMessage[]): ContextFlowMessage[] {
  const byId = new Map<Identifier, ContextFlowMessage>();
  for (const message of messages) if (!byId.has(message.id)) byId.set(message.id, message);
  return [...byId.values()].sort((a, b) => timeOf(b) - timeOf(a)).reverse();
}
