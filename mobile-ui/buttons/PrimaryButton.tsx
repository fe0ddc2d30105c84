import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { ButtonVariants } from './ButtonVariants';
import type { IMorphingButtonProps } from './IMorphingButtonProps';
import { MorphingButton } from './MorphingButton';

export interface IPrimaryButtonProps extends IMorphingButtonProps {
  /** Replaces the variant's fill. */
  color?: string;
}

const theme = defaultTheme();
const DANGER = '#C8191E';

const looks = {
  [ButtonVariants.Dark]: {
    fill: theme.primary,
    label: theme.light,
    disabledFace: { backgroundColor: theme.disabled.light },
    disabledLabel: { color: theme.disabled.dark },
  },
  [ButtonVariants.Light]: {
    fill: theme.light,
    label: theme.primary,
    disabledFace: { backgroundColor: hexToRGBA(theme.dark, 0.3) },
    disabledLabel: { color: theme.light, opacity: 0.5 },
  },
  [ButtonVariants.Danger]: {
    fill: DANGER,
    label: theme.light,
    disabledFace: { backgroundColor: DANGER, opacity: 0.4 },
    disabledLabel: { color: theme.light },
  },
};

/** The filled button: purple (`Dark`) or white, for coloured grounds (`Light`). `textStyle` can't recolour the text. */
export function PrimaryButton({ variant = ButtonVariants.Light, color, textStyle, ...props }: IPrimaryButtonProps) {
  const look = looks[variant];
  return (
    <MorphingButton
      {...props}
      variant={variant}
      buttonColor={color || look.fill}
      rippleColor={hexToRGBA(look.label, 0.24)}
      faceStyle={props.disabled && look.disabledFace}
      textStyle={[textStyle, { color: look.label }]}
      disabledTextStyle={look.disabledLabel}
    />
  );
}
