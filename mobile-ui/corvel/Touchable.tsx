import { Touchable as KitTouchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

/** Dims while pressed, on every platform. */
export function Touchable<Data = undefined>(props: TouchableProps<Data>) {
  return <KitTouchable behavior="opacity" {...props} />;
}
