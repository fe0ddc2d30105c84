import { useIsFocused } from '@react-navigation/native';
import { NavigationService } from 'app/navigation/NavigationService';
import { useHelpInSight } from 'app/store/hooks/useHelpInSight';
import { Color } from 'mobile-ui/colors/Color';
import { KeyboardSafeView } from 'mobile-ui/keyboard/KeyboardSafeView';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { StyleSheet } from 'react-native';
import { type ConversationOptions, useConversation } from './conversation/useConversation';
import { MessageList } from './list/MessageList';

interface IConversationScreenProps extends ConversationOptions {
  title: string;
  onClose?: () => void;
}

/** The one conversation with the bot, which two screens show under their own titles. */
export function ConversationScreen({ title, onClose, ...options }: IConversationScreenProps) {
  const list = useConversation(options);
  const isFocused = useIsFocused();
  useHelpInSight(isFocused);

  function close() {
    if (!isFocused) return;
    onClose?.();
    NavigationService.pop();
  }

  return (
    <KeyboardSafeView style={styles.screen}>
      <NavBar
        title={title}
        showBackButton={false}
        showShadow
        rightButtons={[<NavButton.Close key="close" tintColor={Color.White} onPress={close} />]}
      />
      <MessageList {...list} />
    </KeyboardSafeView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.White } });
