import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

/** Fades while it is pressed, on Android too. */
export function OpacityTouchable(props: Omit<TouchableProps, 'behavior'>) {
  return <Touchable {...props} behavior="opacity" />;
}
