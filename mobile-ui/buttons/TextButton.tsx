import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonSizes } from './ButtonSizes';
import { ButtonVariants } from './ButtonVariants';
import { buttonSizesStyles } from './buttonSizesStyles';
import { buttonStyles } from './buttonStyles';

export interface ITextButtonProps
  extends Pick<TouchableProps, 'onPress' | 'disabled' | 'hitSlop' | 'testID' | 'accessibilityLabel'> {
  text: string;
  variant?: ButtonVariants;
  size?: ButtonSizes;
  numberOfLines?: number;
  /** Styles the box around the visible button. */
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const theme = defaultTheme();

const looks = {
  [ButtonVariants.Light]: { fill: theme.light, label: theme.primary },
  [ButtonVariants.Dark]: { fill: theme.primary, label: theme.light },
  [ButtonVariants.Danger]: { fill: undefined, label: theme.light },
};

/** A label with a button's measures: purple on white (`Light`), or white on purple (`Dark`). */
export function TextButton({
  text,
  variant = ButtonVariants.Light,
  size = ButtonSizes.M,
  numberOfLines,
  style,
  buttonStyle,
  textStyle,
  hitSlop,
  accessibilityLabel = text,
  ...touchableProps
}: ITextButtonProps) {
  const box = buttonSizesStyles[size];
  const labelLines = useLabelLines();
  const { fill, label } = looks[variant];
  const color = touchableProps.disabled ? theme.disabled.dark : label;

  return (
    <View style={[box, style]}>
      <Touchable
        {...touchableProps}
        accessibilityLabel={accessibilityLabel}
        hitSlop={hitSlop ?? hitSlopFor(box.minHeight)}
        backgroundColor={fill}
        style={[buttonStyles.face, { borderRadius: box.minHeight / 2 }, buttonStyle]}
      >
        <Text numberOfLines={numberOfLines ?? labelLines} style={[buttonStyles.label, { color }, textStyle]}>
          {text}
        </Text>
      </Touchable>
    </View>
  );
}
