import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useSignInReceiver } from 'app/components/auth/useSignInReceiver';
import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { NavigationService } from 'app/navigation/NavigationService';
import { INVITE_STACK } from 'app/navigation/routes/auth';
import type { CONCIERGE_MODULE } from 'app/navigation/routes/concierge';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { ContextFlowApiModule } from 'app/services/context-flow/ContextFlowApiModule';
import type { Identifier } from 'app/services/Identifier';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Answer } from './actOnReply';
import { findMessageLog } from './findMessageLog';
import { replyToMessage } from './replyToMessage';

export interface ConversationOptions {
  /** Milliseconds for each unit of the configured ping-back timeout. */
  pingBackUnitMs: number;
  onFocus?: () => void;
  onBlur: () => void;
}

/** Decides when the log is fetched: at a focus, for a flow that a link names, and while the bot has more to say. */
export function useConversation({ pingBackUnitMs, onFocus, onBlur }: ConversationOptions) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { flowId } = useRouteParams<typeof CONCIERGE_MODULE>();
  const conversation = useAppSelector((state) => state.contextFlow);
  const [openedAt] = useState(Date.now);
  const hasAskedToSignIn = useRef(false);

  async function synchronise(options: Parameters<typeof findMessageLog>[0]) {
    await ContextFlowApiModule.lastSyncTime(new Date());
    await dispatch(findMessageLog(options));
  }

  async function fetchIfDue() {
    const intervalMs = getRemoteConfigValue(RemoteConfigKeys.ContextMinUpdateInterval) * 1000;
    const lastSync = await ContextFlowApiModule.getLastSyncTime().catch(logFailure);
    const isStale = !lastSync || Date.now() - lastSync.getTime() > intervalMs;
    if (isStale || Date.now() - openedAt < intervalMs) await synchronise({ pingingBack: true });
  }

  const focus = useEffectEvent(() => {
    if (!flowId) void fetchIfDue();
    onFocus?.();
  });
  const blur = useEffectEvent(onBlur);
  useEffect(() => {
    if (!isFocused) return;
    focus();
    return () => blur();
  }, [isFocused]);

  const startFlow = useEffectEvent((id: Identifier) => {
    // Clears the parameter, so that the flow starts only once, and the same link can start it again.
    navigation.setParams({ flowId: undefined } as never);
    void synchronise({ nextFlowId: Number(id) });
  });
  useEffect(() => {
    if (flowId) startFlow(flowId);
  }, [flowId]);

  const newest = conversation.data?.at(-1);
  usePingBack(isFocused && newest?.content?.length && !newest.userInput ? newest.id : undefined, pingBackUnitMs);

  // The bot can sign people in, and leaving this screen ends such a sign-in.
  const receive = useSignInReceiver();
  function askToSignIn() {
    if (hasAskedToSignIn.current) return;
    hasAskedToSignIn.current = true;
    receive(() => NavigationService.navigate(INVITE_STACK, { shouldGoBack: true }));
  }

  return {
    conversation,
    fetchMessages: () => dispatch(findMessageLog()),
    loadHistory: () => dispatch(findMessageLog({ loadHistory: true })),
    onReplySubmit: (answer: Answer) => dispatch(replyToMessage(answer, askToSignIn)),
  };
}

/** After a message that asks nothing, fetches the next one, once for each such message. */
function usePingBack(messageId: Identifier | undefined, unitMs: number): void {
  const dispatch = useAppDispatch();
  const lastMessageId = useRef<Identifier>(undefined);

  useEffect(() => {
    if (messageId === undefined || messageId === lastMessageId.current) return;
    const timer = setTimeout(() => {
      lastMessageId.current = messageId;
      void dispatch(findMessageLog({ pingingBack: true }));
    }, getRemoteConfigValue(RemoteConfigKeys.ContextPingBackTimeout) * unitMs);
    return () => clearTimeout(timer);
  }, [messageId, unitMs]);
}

function logFailure(error: unknown): undefined {
  LoggerService.error(error, { scope: 'useConversation' });
}
