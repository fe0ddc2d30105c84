export const ChatTestID = {
  ContentSession: 'ChatTestID-ContentSession',
  ChatLoading: 'ChatTestID-ChatLoading',
} as const;
