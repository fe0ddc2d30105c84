import { actionTypes } from 'app/store/actionTypes';

export const ChatActions = actionTypes(['CLEAN_CHAT'], 'ChatActions::');
