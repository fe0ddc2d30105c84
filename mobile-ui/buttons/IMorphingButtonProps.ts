import type { TouchableProps } from 'mobile-ui/touchable/Touchable';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ButtonRadiusVariants } from './ButtonRadiusVariants';
import type { ButtonSizes } from './ButtonSizes';
import type { ButtonVariants } from './ButtonVariants';

/** What the filled and the outlined button both take. */
export interface IMorphingButtonProps
  extends Pick<TouchableProps, 'borderless' | 'typeNativeFeedback' | 'behavior' | 'testID' | 'accessibilityLabel'> {
  text: string;
  /** Stands before the label. */
  icon?: ReactNode;
  /** Not called while the button is disabled or loading. */
  onPress?: () => unknown;
  variant?: ButtonVariants;
  size?: ButtonSizes;
  radiusVariant?: ButtonRadiusVariants;
  disabled?: boolean;
  loading?: boolean;
  /** Styles the box around the visible button. A width given here is kept while the button loads. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}
