import { useKeyboard } from 'mobile-ui/hooks/useKeyboard';
import { Portal } from 'mobile-ui/portal/Portal';
import { InputAccessoryView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IAboveKeyboardProps } from './AboveKeyboard';
import { useKeyboardNavigationAccessoryContext } from './useKeyboardNavigationAccessoryContext';

/** iOS attaches a view to the keyboard by itself. On Android it is laid over the screen while its input is active. */
export function AboveKeyboard({ nativeID, children }: IAboveKeyboardProps) {
  const [activeId] = useKeyboardNavigationAccessoryContext();
  const [hasKeyboard, , keyboardHeight] = useKeyboard();
  const insets = useSafeAreaInsets();

  if (Platform.OS === 'ios') return <InputAccessoryView nativeID={nativeID}>{children}</InputAccessoryView>;
  if (!hasKeyboard || activeId !== nativeID) return null;
  return (
    <Portal>
      <View style={[styles.dock, { bottom: keyboardHeight + insets.bottom }]}>{children}</View>
    </Portal>
  );
}

const styles = StyleSheet.create({ dock: { position: 'absolute', left: 0, right: 0 } });
