import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

export interface IRippleTouchableProps extends Omit<TouchableProps, 'data' | 'typeNativeFeedback' | 'backgroundColor'> {
  /** Draws the feedback over the content, for a picture or anything else with a fill of its own. */
  foreground?: boolean;
  /** The surface that the feedback is drawn on. It does not paint the box: `style` does. */
  backgroundColor?: string;
}

/** The press wrapper of the older screens and the tab bar. */
export function RippleTouchable({ foreground = false, backgroundColor, ...props }: IRippleTouchableProps) {
  // The kit's ripple is a tint of the brand colour, which would not show on a surface of that colour.
  const behavior = backgroundColor ? 'opacity' : 'auto';
  return <Touchable behavior={behavior} typeNativeFeedback={foreground ? 'gesture' : 'native'} {...props} />;
}
