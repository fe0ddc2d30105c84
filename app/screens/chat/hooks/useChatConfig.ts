import { Environment } from 'app/config/environment/Environment';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';

/** A fetched configuration replaces the built-in one whole: what it lacks stays absent. */
export function useChatConfig() {
  const config = useRemoteConfig(RemoteConfigKeys.TalkChatConfig);
  return { ...config, appId: config.appId || Environment.TALK_CHAT_APP_ID };
}
