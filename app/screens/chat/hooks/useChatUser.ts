import { useUserProfile } from 'app/components/auth/useUserProfile';
import { ChatNormalizer } from 'app/services/chat/ChatNormalizer';
import { ChatThunks } from 'app/store/chat/ChatThunks';
import { chatSelector } from 'app/store/chat/chatSelector';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent } from 'react';

/** The user with the signature by which the chat service accepts them. It is fetched once for each sign-in. */
export function useChatUser() {
  const dispatch = useAppDispatch();
  const { data, isLoading, error } = useAppSelector(chatSelector);
  const { data: user, profile, fetchProfile } = useUserProfile();

  async function getChatUser() {
    // The profile is missing after a start without a connection. Once it has come, the effect below runs this again.
    if (!profile && (await fetchProfile())) return;
    await dispatch(ChatThunks.signature(ChatNormalizer.generateChatUser(profile)));
  }

  const isMissing = Boolean(user) && !data;
  const request = useEffectEvent(getChatUser);
  useEffect(() => {
    if (isMissing) void request();
  }, [isMissing, profile]);

  return { data, isSignedIn: Boolean(user), loading: isLoading, error, getChatUser };
}
