import { SIDE_MARGIN } from 'app/components/bot/balloonStyles';
import { UserBalloon } from 'app/components/bot/UserBalloon';
import { useReducedMotion } from 'app/hooks/useReducedMotion';
import type { Answer } from 'app/screens/concierge/conversation/actOnReply';
import type { ContextFlowMessage, PendingAnswer } from 'app/services/context-flow/ContextFlowMessage';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { unit } from 'mobile-ui/grid/unit';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { BotBalloons } from './BotBalloons';
import { answerText } from './balloonRules';

interface IMessageBalloonProps {
  message: ContextFlowMessage | PendingAnswer;
  /** The message's turn among those that enter one after another. Read once; without it the message doesn't move. */
  delayIndex?: number;
  onReplySubmit: (answer: Answer) => void;
}

const ENTRY_MS = 350;
const ENTRY_DISTANCE = unit(5);

export function MessageBalloon({ message, delayIndex, onReplySubmit }: IMessageBalloonProps) {
  const entry = useEntry(delayIndex);
  return (
    <Animated.View style={[styles.message, entry]}>
      {'id' in message && message.content ? (
        <BotBalloons message={message} onReplySubmit={onReplySubmit} />
      ) : (
        message.inputReceived && (
          <View style={styles.answer}>
            <UserBalloon text={answerText(message.inputReceived)} />
          </View>
        )
      )}
    </Animated.View>
  );
}

function useEntry(delayIndex?: number) {
  const isStill = useReducedMotion();
  const [delay] = useState(delayIndex === undefined || isStill ? undefined : delayIndex * ENTRY_MS);
  const [opacity] = useState(() => new Animated.Value(delay === undefined ? 1 : 0));

  useEffect(() => {
    if (delay === undefined) return;
    const entry = Animated.timing(opacity, {
      toValue: 1,
      duration: ENTRY_MS,
      delay,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    entry.start();
    return () => entry.stop();
  }, [opacity, delay]);

  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [ENTRY_DISTANCE, 0] });
  return { opacity, transform: [{ translateY }] };
}

const styles = StyleSheet.create({
  message: { marginTop: unit(1), marginHorizontal: SIDE_MARGIN },
  answer: { marginTop: unit(1) },
});
