import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import type { StyleProp, ViewStyle } from 'react-native';
import { ButtonVariants } from './ButtonVariants';
import type { IMorphingButtonProps } from './IMorphingButtonProps';
import { MorphingButton } from './MorphingButton';

interface ISecondaryButtonProps extends IMorphingButtonProps {
  /** Styles the outlined shape, last of all styles: it can change the border. */
  contentStyle?: StyleProp<ViewStyle>;
}

const theme = defaultTheme();

const purple = {
  color: theme.primary,
  disabledColor: theme.disabled.dark,
  disabledFace: { borderColor: theme.disabled.light },
};
const white = {
  color: theme.light,
  disabledColor: theme.light,
  disabledFace: { borderColor: theme.disabled.light, opacity: 0.5 },
};

/** The outlined button: `Dark` is purple, `Light` is white, for coloured grounds. */
export function SecondaryButton({
  variant = ButtonVariants.Light,
  contentStyle,
  textStyle,
  ...props
}: ISecondaryButtonProps) {
  const { color, disabledColor, disabledFace } = variant === ButtonVariants.Dark ? purple : white;
  return (
    <MorphingButton
      {...props}
      variant={variant}
      borderWidth={2}
      faceStyle={[{ borderColor: color }, props.disabled && disabledFace, contentStyle]}
      textStyle={[{ color: props.disabled ? disabledColor : color }, textStyle]}
    />
  );
}
