export interface TalkChatConfig {
  /** `Environment.TALK_CHAT_APP_ID` when absent. */
  appId?: string;
  theme: string;
  enablePushNotifications: boolean;
  feedFilter?: Record<string, unknown>;
  presence?: Record<string, unknown>;
}

export const TalkChatRemoteConfig: TalkChatConfig = { theme: 'lumo_app', enablePushNotifications: true };
