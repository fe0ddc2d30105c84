import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { PRIMARY } from 'mobile-ui/legacy/legacyPalette';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ButtonPreset {
  container: ViewStyle;
  disabledContainer?: ViewStyle;
  label: Pick<TextProps, 'color' | 'weight'>;
  disabledTitle?: Pick<TextProps, 'color'>;
}

interface IContentFrameButtonProps {
  title?: string;
  /** Shown only without a title. The button then needs an `accessibilityLabel`. */
  icon?: ReactNode;
  onPress?: () => unknown;
  styles: ButtonPreset;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  accessibilityLabel?: string;
}

const BORDER_RADIUS = 26;
const HEIGHT = 52;
const GRAY = Color.Grays[700];

const shape: ViewStyle = {
  minHeight: HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: BORDER_RADIUS,
};
const pill: ViewStyle = { ...shape, paddingHorizontal: unit(3) };

export const FillButtonStyle: ButtonPreset = {
  container: { ...pill, backgroundColor: PRIMARY },
  disabledContainer: { backgroundColor: GRAY },
  label: { color: Color.White, weight: '600' },
};

export const CircleButtonStyle: ButtonPreset = {
  ...FillButtonStyle,
  container: { ...shape, width: HEIGHT, height: HEIGHT, backgroundColor: PRIMARY },
};

export const InvertedButtonStyle: ButtonPreset = {
  container: { ...pill, borderWidth: 1, borderColor: PRIMARY },
  disabledContainer: { borderColor: GRAY },
  label: { color: PRIMARY, weight: '600' },
  disabledTitle: { color: GRAY },
};

export const TransparentButtonStyle: ButtonPreset = {
  container: pill,
  label: { color: PRIMARY, weight: '400' },
  disabledTitle: { color: GRAY },
};

/** The round button of the recommendations and of the conversations, in one of the four looks above. */
export function ContentFrameButton({ title, icon, styles, style, wrapperStyle, ...press }: IContentFrameButtonProps) {
  return (
    <Touchable
      {...press}
      behavior="opacity"
      style={[styles.container, wrapperStyle, style, press.disabled && styles.disabledContainer]}
    >
      {icon && !title ? (
        icon
      ) : (
        <Text.Body1 align="center" {...styles.label} {...(press.disabled && styles.disabledTitle)}>
          {title}
        </Text.Body1>
      )}
    </Touchable>
  );
}
