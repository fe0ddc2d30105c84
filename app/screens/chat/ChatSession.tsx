import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { EmptyState } from 'app/components/content-wrapper/EmptyState';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { INVITE_STACK } from 'app/navigation/routes/auth';
import type { ChatUser } from 'app/services/chat/ChatUser';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import type { ReactNode } from 'react';
import { ChatTestID } from './ChatTestID';
import { useChatUser } from './hooks/useChatUser';

export interface SignedChatUser {
  chatUser: ChatUser;
  signature?: string;
}

interface IChatSessionProps {
  navTitle: string;
  hasBackButton?: boolean;
  isLoading?: boolean;
  isError?: boolean;
  /** What the retry button does while `isError` is set. */
  retry?: () => unknown;
  messageError?: string;
  children: (user: SignedChatUser) => ReactNode;
}

/** The frame of both chat screens. It draws its content once the chat service can be told who the user is. */
export function ChatSession({ navTitle, hasBackButton = false, isLoading, isError, ...props }: IChatSessionProps) {
  const { data, isSignedIn, loading, error, getChatUser } = useChatUser();
  const hasFailed = isError || (!data && error);

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={navTitle} showBackButton={hasBackButton} />}
      forceChildrenReplacement={!isSignedIn}
      childrenReplacementComponent={<SignInInvitation />}
      isLoading={!hasFailed && (isLoading || (!data && loading))}
      error={hasFailed}
      messageError={props.messageError}
      retry={isError ? props.retry : getChatUser}
      // The tab bar keeps clear of the bottom edge by itself.
      edges={hasBackButton ? ['bottom', 'left', 'right'] : ['left', 'right']}
      backgroundColor={Color.White}
      disableStatusBar
      testID={ChatTestID.ContentSession}
    >
      {data && props.children(data)}
    </ContentWrapper>
  );
}

function SignInInvitation() {
  const t = useTranslation('CHAT.SIGNED_OUT');
  return (
    <EmptyState
      title={t('TITLE')}
      message={t('MESSAGE')}
      retryLabel={t('ACTION')}
      retry={() => NavigationService.navigate(INVITE_STACK, { shouldGoBack: true })}
    />
  );
}
