import type { FontWeight } from 'mobile-ui/typography/fontFace';
import type { TextComponentNames } from 'mobile-ui/typography/Text';
import type { TextThemeVariation } from 'mobile-ui/typography/TextBase';
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface TableCardCellProps<Data = unknown> {
  title?: ReactNode;
  titleTextVariation?: TextComponentNames;
  titleStrong?: boolean;
  titleVariation?: TextThemeVariation;
  titleWeight?: FontWeight;
  titleStyle?: StyleProp<TextStyle>;
  body?: ReactNode;
  bodyTextVariation?: TextComponentNames;
  bodyWeight?: FontWeight;
  bodyStyle?: StyleProp<TextStyle>;
  /** The address of a picture, or an element. */
  avatar?: string | ReactElement | null;
  avatarWidth?: number;
  /** A dot after the title. */
  emphasisCircle?: boolean;
  decorationIndicator?: 'none' | 'arrow' | 'toggle' | 'check' | ReactElement | null | false;
  decorationAlignment?: 'top' | 'center' | 'bottom';
  toggleValue?: boolean;
  onToggleValueChange?: (value: boolean) => void;
  selected?: boolean;
  selectionStyle?: 'check' | 'border';
  selectionBorderColor?: string;
  onPress?: (data: NoInfer<Data>) => unknown;
  /** Handed to `onPress`. In an editable list it is also the row's identity and what its actions receive. */
  data?: Data;
  loading?: boolean;
  disabled?: boolean;
  /** `true` only colours the border; a text or an error is also shown below the cell. */
  error?: boolean | string | { message?: string } | null;
  accessibilityLabel?: string;
  /** The row takes a touch but is no button itself, so that a screen reader reaches the button inside it. */
  holdsButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
  /** Set by the list on its cells. */
  __InsideContainerContext__?: boolean;
}
