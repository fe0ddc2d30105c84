import type { AppThunk } from 'app/store/AppThunk';
import { ChatActionCreator } from './ChatActionCreator';

export const ChatThunks = {
  logout: (): AppThunk => (dispatch) => {
    dispatch(ChatActionCreator.cleanChat());
  },
};
