/** Where a conversation with a professional was opened from. */
export const ChatNavigationFrom = {
  MyChats: 'chats',
  DeepLink: 'deeplink',
  MySessions: 'sessions',
  MySessionsReceipt: 'sessions:receipt',
  ProfessionalDetails: 'professional-details',
} as const;
