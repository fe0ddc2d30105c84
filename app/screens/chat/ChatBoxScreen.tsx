import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ChatNotification } from 'app/notifications/chat/ChatNotification';
import { ChatNormalizer } from 'app/services/chat/ChatNormalizer';
import type { ChatProfessional } from 'app/services/chat/ChatUser';
import { ChatThunks } from 'app/store/chat/ChatThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useHelpInSight } from 'app/store/hooks/useHelpInSight';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ChatATs } from './ChatATs';
import { ChatSession, type SignedChatUser } from './ChatSession';
import { ChatView } from './ChatView';
import { useChatConfig } from './hooks/useChatConfig';
import { useChatProfessional } from './hooks/useChatProfessional';

/** The conversation with one professional. */
export function ChatBoxScreen() {
  const t = useTranslation('CHAT');
  useHelpInSight(useIsFocused());
  const { professional, isError, getProfessionalId, automaticMessage, openFrom } = useChatProfessional();

  return (
    <ChatSession
      navTitle={professional?.name || t('CONVERSATION')}
      hasBackButton
      isLoading={!professional}
      isError={isError}
      messageError={t('ERROR_CONVERSATION.MESSAGE')}
      retry={getProfessionalId}
    >
      {(user) =>
        professional && (
          <Conversation
            key={`${professional.id} ${automaticMessage}`}
            user={user}
            professional={professional}
            automaticMessage={automaticMessage}
            from={openFrom}
          />
        )
      }
    </ChatSession>
  );
}

interface IConversationProps {
  user: SignedChatUser;
  professional: ChatProfessional;
  automaticMessage?: string;
  from: string;
}

function Conversation({ user, professional, automaticMessage, from }: IConversationProps) {
  const t = useTranslation('CHAT');
  const dispatch = useAppDispatch();
  const { theme, presence, messageFilter } = useChatConfig();
  const conversation = ChatNormalizer.conversationBuilder({ user: user.chatUser, professional });
  const professionalId = professional.id;
  const unsentMessage = useRef(automaticMessage);

  const onOpen = useEffectEvent(() => {
    ChatATs.openChatWithProfessional({ professionalId, from });
    void ChatNotification.cancelDisplayedNotificationsByProfessionalId(professionalId);
  });
  useEffect(() => {
    onOpen();
    // The person has read messages here, so the unread ones are counted anew.
    return () => void dispatch(ChatThunks.unreadMessages());
  }, [dispatch]);

  function onLoadEnd(sendMessage: (text: string) => void) {
    ChatATs.seenChatWithProfessional({ professionalId });
    if (unsentMessage.current) sendMessage(unsentMessage.current);
    unsentMessage.current = undefined;
  }

  return (
    <ChatView
      user={user}
      options={{ view: 'box', conversation, theme, presence, messageFilter }}
      accessibilityLabel={t('CONVERSATION')}
      onLoadEnd={onLoadEnd}
    />
  );
}
