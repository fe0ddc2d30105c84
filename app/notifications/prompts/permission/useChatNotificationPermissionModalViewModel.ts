import { useAllAppIsRead } from 'app/components/alerts/useAllAppIsRead';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useInFront } from 'app/navigation/inFront';
import { ChatRoutes } from 'app/navigation/routes/chat';
import { useCurrentRoute } from 'app/navigation/useCurrentRoute';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import { isPromptDue } from 'app/notifications/prompts/isPromptDue';
import { useLastTry } from 'app/notifications/prompts/useLastTry';
import { useEffect, useState } from 'react';
import { NotificationAT } from './NotificationAT';
import { usePermissionAnswers } from './usePermissionAnswers';

/** A stay in the chat, from one conversation to the next, until the user goes elsewhere. */
interface Visit {
  startedAt: number;
  isDismissed: boolean;
}

export function useChatNotificationPermissionModalViewModel() {
  const { isAllAppReady } = useAllAppIsRead();
  const { granted, checking, rejected } = useNotificationPermission();
  const setting = useRemoteConfig(RemoteConfigKeys.ChatNotificationPermissionRetryDays, null, false);
  const { lastTry, isLoaded, noteTry } = useLastTry('chatNotificationPermissionLastTry');
  const route = useCurrentRoute();
  const isInFront = useInFront() === route;
  const [visit, setVisit] = useState<Visit>();

  const isInChat = route === ChatRoutes.Conversations || route === ChatRoutes.ChatWithProfessional;
  useEffect(() => setVisit(isInChat ? { startedAt: Date.now(), isDismissed: false } : undefined), [isInChat]);

  const retryDays = setting.value;
  const isKnown = isAllAppReady && isLoaded && !checking && !setting.loading && typeof retryDays === 'number';
  const isDue = visit !== undefined && !visit.isDismissed && isPromptDue(lastTry, retryDays, visit.startedAt);
  const isVisible = isKnown && isDue && !granted && isInFront;

  useEffect(() => {
    if (isVisible) NotificationAT.alertView({ context: 'chat', rejected });
  }, [isVisible, rejected]);

  const onDismiss = () => setVisit((current) => current && { ...current, isDismissed: true });
  const { activate, remindLater } = usePermissionAnswers({
    context: 'chat',
    retryDays,
    onAnswered() {
      noteTry();
      onDismiss();
    },
  });

  return { isVisible, onActivate: activate, onSecondaryPress: remindLater, onDismiss };
}
