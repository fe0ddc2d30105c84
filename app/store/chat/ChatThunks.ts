import { AccountApi } from 'app/services/account/AccountApi';
import { ChatService } from 'app/services/chat/ChatService';
import type { ChatUser } from 'app/services/chat/ChatUser';
import type { AppThunk } from 'app/store/AppThunk';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { type Outcome, settleRequest } from 'app/store/settleRequest';
import { latestWins } from 'app/utils/latestWins';
import { ChatActionCreator } from './ChatActionCreator';

/** Only the answer to the newest request is used. An older one may come later, and count chats that are read by now. */
const counts = latestWins();

export const ChatThunks = {
  signature:
    (chatUser?: ChatUser | null): AppThunk<Promise<void>> =>
    async (dispatch) => {
      if (!chatUser) {
        dispatch(ChatActionCreator.failure());
        return;
      }
      dispatch(ChatActionCreator.request());
      await settleRequest(AccountApi.getChatSignature(), {
        scope: 'ChatThunks.signature',
        onAnswer: (answer) => dispatch(ChatActionCreator.setChatUser(answer?.signature, chatUser)),
        onFailure: () => dispatch(ChatActionCreator.failure()),
      });
    },

  /** Asks nothing while nobody is signed in. */
  unreadMessages: (): AppThunk<Promise<Outcome>> => async (dispatch, getState) => {
    if (!sessionSelectorUserId(getState())) return 'dropped';
    const request = counts.next();
    dispatch(ChatActionCreator.requestUnreadMessages());
    return settleRequest(ChatService.getUnreadCount(), {
      scope: 'ChatThunks.unreadMessages',
      onAnswer: ({ count }) => request.aborted || dispatch(ChatActionCreator.successUnreadMessages(count)),
      onFailure: () => request.aborted || dispatch(ChatActionCreator.failureUnreadMessages()),
    });
  },

  logout: (): AppThunk => (dispatch) => {
    dispatch(ChatActionCreator.cleanChat());
  },
};
