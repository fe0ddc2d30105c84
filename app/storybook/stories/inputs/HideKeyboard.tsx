import { Keyboard, View, type ViewProps } from 'react-native';

/** A tap anywhere outside its fields puts the keyboard away. */
export function HideKeyboard(props: ViewProps) {
  // As the finger comes down: in a browser a tap on a field arrives here too, and only then gives the field the focus.
  return <View {...props} onStartShouldSetResponder={() => true} onResponderGrant={() => Keyboard.dismiss()} />;
}
