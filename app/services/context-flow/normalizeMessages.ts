import type { Identifier } from 'app/services/Identifier';
import type { ContextFlowMessage } from './ContextFlowMessage';

const timeOf = ({ createdAt }: ContextFlowMessage) => Date.parse(createdAt) || 0;

/** Oldest first. Of messages with the same id the first stays; messages of the same time come out in reverse order. */
export function normalizeMessages(messages: readonly ContextFlowMessage[]): ContextFlowMessage[] {
  const byId = new Map<Identifier, ContextFlowMessage>();
  for (const message of messages) if (!byId.has(message.id)) byId.set(message.id, message);
  return [...byId.values()].sort((a, b) => timeOf(b) - timeOf(a)).reverse();
}
