import { Keyboard, View, type ViewProps } from 'react-native';

/** A tap anywhere outside its fields puts the keyboard away. */
export function HideKeyboard(props: ViewProps) {
  return <View {...props} onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss} />;
}
