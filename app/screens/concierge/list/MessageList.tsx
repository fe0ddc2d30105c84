import { SIDE_MARGIN } from 'app/components/bot/balloonStyles';
import { LoadingBalloon } from 'app/components/bot/LoadingBalloon';
import { LumoActivityIndicator } from 'app/components/legacy/LumoActivityIndicator';
import { MessageBalloon } from 'app/screens/concierge/balloon/MessageBalloon';
import type { Answer } from 'app/screens/concierge/conversation/actOnReply';
import { MessageReplyInput } from 'app/screens/concierge/reply/MessageReplyInput';
import type { ContextFlowMessage } from 'app/services/context-flow/ContextFlowMessage';
import type { ContextFlowState } from 'app/store/context-flow/contextFlowReducer';
import { unit } from 'mobile-ui/grid/unit';
import { useScrolledToEnd } from 'mobile-ui/list/useScrolledToEnd';
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBanner, MessageListDivider, ProgressBar } from './listFurniture';
import { makeListItems } from './makeListItems';
import { useShownLog } from './useShownLog';

interface IMessageListProps {
  conversation: ContextFlowState;
  onReplySubmit: (answer: Answer) => void;
  fetchMessages: () => void;
  loadHistory: () => void;
}

const NO_MESSAGES: ContextFlowMessage[] = [];
const HISTORY_WINDOW_MS = 3000;
const HISTORY_SCREENS_AHEAD = 0.2;

/** The conversation, growing from the bottom. The list is inverted: its header stands under the newest message. */
export function MessageList({ conversation, onReplySubmit, fetchMessages, loadHistory }: IMessageListProps) {
  const {
    data = NO_MESSAGES,
    sendingReply,
    isLoading,
    isFetchingHistory,
    isPingingBack,
    error,
    undelivered,
  } = conversation;
  const { log, pending, enteringCount, isTyping } = useShownLog(data, sendingReply);
  const { bottom } = useSafeAreaInsets();
  const historyAskedAt = useRef(0);

  const nearOldest = useScrolledToEnd(() => {
    if (Date.now() - historyAskedAt.current < HISTORY_WINDOW_MS) return;
    historyAskedAt.current = Date.now();
    loadHistory();
  }, HISTORY_SCREENS_AHEAD);

  const newest = log.at(-1);
  const showsTyping = isTyping || (!newest && (isLoading || isFetchingHistory));
  const question = !showsTyping && !pending && newest?.content && newest.userInput ? newest : undefined;
  const unsent = undelivered && undelivered.nodeId === question?.nodeId ? undelivered.reply.text : undefined;

  return (
    <View style={styles.fill}>
      <FlatList
        inverted
        data={makeListItems(log, pending, enteringCount)}
        renderItem={({ item }) =>
          'divider' in item ? (
            <MessageListDivider date={item.divider} />
          ) : (
            <MessageBalloon message={item.message} delayIndex={item.delayIndex} onReplySubmit={onReplySubmit} />
          )
        }
        ListHeaderComponent={
          <View style={[styles.underNewest, { marginBottom: bottom + unit(2.5) }]}>
            {showsTyping && <LoadingBalloon />}
            {question && (
              <MessageReplyInput key={question.id} message={question} unsent={unsent} onReplySubmit={onReplySubmit} />
            )}
          </View>
        }
        ListFooterComponent={
          <View style={styles.aboveOldest}>
            {newest && isFetchingHistory && <LumoActivityIndicator size="small" />}
          </View>
        }
        keyboardShouldPersistTaps="handled"
        testID="MessageList"
        {...nearOldest}
      />
      {isPingingBack && <ProgressBar />}
      {error ? <ErrorBanner fetchMessages={fetchMessages} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  underNewest: { minHeight: 60, marginTop: 10, marginHorizontal: SIDE_MARGIN },
  // The height is fixed: if it changed, the list would report its end again.
  aboveOldest: { height: unit(5), justifyContent: 'flex-end' },
});
