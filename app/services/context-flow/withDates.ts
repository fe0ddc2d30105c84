import type { ContextFlowMessage } from './ContextFlowMessage';

/** The log is sorted by date. So a message without a date gets one that keeps it next to its neighbour. */
export function withDates(messages: ContextFlowMessage[]): ContextFlowMessage[] {
  const times = messages.map(({ createdAt }) => Date.parse(createdAt));
  const known = times.filter((time) => !Number.isNaN(time));
  const [first = Date.now()] = known;
  const step = first > (known.at(-1) ?? first) ? -1 : 1;

  let last = first - step * (messages.length + 1);
  return messages.map((message, place) => {
    last = times[place] || last + step;
    return last === times[place] ? message : { ...message, createdAt: new Date(last).toISOString() };
  });
}
