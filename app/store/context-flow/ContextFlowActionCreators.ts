import type { ContextFlowAnswer } from 'app/services/context-flow/ContextFlowApiModule';
import type { ContextFlowMessage, ContextFlowReply } from 'app/services/context-flow/ContextFlowMessage';
import type { Identifier } from 'app/services/Identifier';
import { asyncActions } from 'app/store/asyncActions';

export const ContextFlowActionCreators = {
  showCachedLog: (messages: ContextFlowMessage[]) => ({
    type: 'FIND_MESSAGE_LOG_CACHE' as const,
    payload: { messages },
  }),
  pingingBack: () => ({ type: 'IS_PINGING_BACK' as const }),
  findMessageLog: asyncActions('FIND_MESSAGE_LOG', (data: ContextFlowAnswer, loadHistory: boolean) => ({
    data,
    loadHistory,
  })),
  replyToMessage: {
    ...asyncActions('REPLY_TO_MESSAGE', (data: ContextFlowAnswer) => ({ data })),
    request: (reply: ContextFlowReply, nodeId: Identifier) => ({
      type: 'REPLY_TO_MESSAGE_REQUEST' as const,
      payload: { reply, nodeId },
    }),
  },
  clearMessageLog: asyncActions('CLEAR_MESSAGE_LOG', () => ({})),
};
