import { VelmoriChatServiceImpl } from './VelmoriChatServiceImpl';

export const ChatService = new VelmoriChatServiceImpl();
