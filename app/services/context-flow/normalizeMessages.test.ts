import type { ContextFlowMessage } from './ContextFlowMessage';
import { normalizeMessages } from './normalizeMessages';

test('of two copies the first in the list stays, and equal times come out reversed', () => {
  const message = (id: string | number, day: number, nodeId = 0) =>
    ({ id, nodeId, createdAt: `2030-03-0${day}` }) as ContextFlowMessage;
  const log = [message('b', 2, 1), message('a', 1), message('b', 2, 9), message(5, 3), message('5', 3)];
  expect(normalizeMessages(log)).toEqual([message('a', 1), message('b', 2, 1), message('5', 3), message(5, 3)]);
});
