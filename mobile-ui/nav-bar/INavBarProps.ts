import type { TouchableProps } from 'mobile-ui/touchable/Touchable';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { NavButtonsIcons } from './NavButtonsIcons';

export interface INavStatusBar {
  barStyle?: 'light-content' | 'dark-content';
  translucent?: boolean;
}

export interface INavBarTheme {
  statusBar: INavStatusBar;
  background: string;
  /** The colour of the title and the back button. */
  elementsColor: string;
}

export interface INavFrameProps {
  /** Android only. */
  showShadow?: boolean;
  showBorderBottom?: boolean;
  /** Fixes the height of the inner row. */
  isModal?: boolean;
  useSafeArea?: boolean;
  disableStatusBar?: boolean;
  testID?: string;
}

export interface INavBackProps {
  showBackButton?: boolean;
  iconBackButton?: NavButtonsIcons;
  /** Runs before the bar goes back; a truthy answer keeps the screen. */
  onGoBack?: () => unknown;
  /** Replaces the whole back handling. */
  onPressGoBack?: () => unknown;
  backButtonOptions?: { color?: string; typeNativeFeedback?: TouchableProps['typeNativeFeedback'] };
  accessibilityLabelBackButton?: string;
  disableBackButton?: boolean;
}

export interface INavBarProps extends INavFrameProps, INavBackProps, Partial<INavBarTheme> {
  title?: string;
  /** Drawn when `title` is empty. */
  titleComponent?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** "light" is white with dark elements, and ignores `statusBar`, `background` and `elementsColor`. */
  themeColor?: 'light' | 'dark';
  /** Wins over either theme. */
  themeProps?: Partial<INavBarTheme>;
  leftButtons?: readonly ReactNode[];
  rightButtons?: readonly ReactNode[];
  disableRightButtons?: boolean;
  /** The bar starts and ends the edit mode of the lists. */
  editable?: boolean;
  /** Keeps the title on the left on iOS, where it is centred by default. */
  forceLeftAlignmentOfTitle?: boolean;
  /** Styles the inner row. */
  style?: StyleProp<ViewStyle>;
}
