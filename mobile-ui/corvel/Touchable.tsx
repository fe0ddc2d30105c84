import { Touchable as KitTouchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

/** Dims while pressed, on every platform. */
export function Touchable(props: TouchableProps) {
  return <KitTouchable behavior="opacity" {...props} />;
}
