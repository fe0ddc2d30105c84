interface TalkChatConfig {
  /** `Environment.TALK_CHAT_APP_ID` when absent. */
  appId?: string;
  theme?: string;
  /** False removes the user's push registrations; when absent they are left alone. */
  enablePushNotifications?: boolean;
  messageFilter?: Record<string, unknown>;
  feedFilter?: Record<string, unknown>;
  presence?: Record<string, unknown>;
}

export const TalkChatRemoteConfig: TalkChatConfig = { theme: 'lumo_app', enablePushNotifications: true };
