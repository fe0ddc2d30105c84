import { balloonStyles, SIDE_MARGIN } from 'app/components/bot/balloonStyles';
import { ImageMessage } from 'app/components/bot/ImageMessage';
import { LoadingBalloon, TYPING_PAUSE_MS } from 'app/components/bot/LoadingBalloon';
import { TextMessage } from 'app/components/bot/TextMessage';
import { UserBalloon } from 'app/components/bot/UserBalloon';
import type { ScriptMessage, ScriptStep } from 'app/services/content/exerciseScript';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface IExerciseChatProps {
  title: string;
  /** At least one step. */
  steps: ScriptStep[];
  onFinish: () => void;
  onClose: () => void;
}

type ChatMessage = ScriptMessage & { key: string; source: 'system' | 'user' };

export function ExerciseChat({ title, steps, onFinish, onClose }: IExerciseChatProps) {
  const [{ step, isTyping }, setProgress] = useState({ step: 0, isTyping: false });

  useEffect(() => {
    if (!isTyping) return;
    const pause = setTimeout(() => setProgress({ step: step + 1, isTyping: false }), TYPING_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [step, isTyping]);

  function handleUserAnswer() {
    if (step >= steps.length - 1) onFinish();
    else setProgress({ step, isTyping: true });
  }

  const reply = (
    <SecondaryButton
      text={steps[step]?.action ?? ''}
      variant={ButtonVariants.Dark}
      size={ButtonSizes.L}
      onPress={handleUserAnswer}
    />
  );

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen} testID="exercise-chat">
      <NavBar title={title} themeColor="light" showBorderBottom onPressGoBack={onClose} />
      <FlatList
        inverted
        data={messagesSoFar(steps, step, isTyping).reverse()}
        renderItem={({ item }) => <ChatMessageBalloon message={item} />}
        ListHeaderComponent={<View style={styles.reply}>{isTyping ? <LoadingBalloon /> : reply}</View>}
        contentContainerStyle={styles.messages}
        keyboardShouldPersistTaps="handled"
      />
    </SafeAreaView>
  );
}

function messagesSoFar(steps: ScriptStep[], current: number, isCurrentAnswered: boolean): ChatMessage[] {
  return steps.slice(0, current + 1).flatMap(({ messages, action }, step) => {
    const said = messages.map(
      (message, place): ChatMessage => ({ ...message, key: `${step}-${place}`, source: 'system' }),
    );
    const isAnswered = step < current || isCurrentAnswered;
    return isAnswered ? [...said, { key: `${step}-answer`, text: action, source: 'user' }] : said;
  });
}

function ChatMessageBalloon({ message: { source, text, image } }: { message: ChatMessage }) {
  if (source === 'user') return <UserBalloon text={text} />;
  return (
    <View style={balloonStyles.bot}>
      {image ? <ImageMessage source={image} alt={text} /> : <TextMessage text={text} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  messages: { gap: unit(1), padding: SIDE_MARGIN },
  reply: { minHeight: unit(10), justifyContent: 'flex-end' },
});
