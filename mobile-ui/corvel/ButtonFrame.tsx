import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { borderStyle } from './themes/borderStyle';
import { buttonLook } from './themes/buttonLook';
import type { ButtonState, ButtonVariant, IButtonLook, IButtonTheme } from './themes/IButtonTheme';
import { type ISpacingProps, spacingStyle } from './tokens/spacingStyle';
import { useKeyboardFocus } from './useKeyboardFocus';

export interface ISharedButtonProps extends ISpacingProps {
  variant?: ButtonVariant;
  onPress?: () => unknown;
  disabled?: boolean;
  /** Shows a spinner and takes no press. */
  isLoading?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface IButtonFrameProps<Size extends string> extends ISharedButtonProps {
  theme: IButtonTheme<Size>;
  size: Size;
  children: (look: IButtonLook) => ReactNode;
}

/** The pressable box of `Button` and `IconButton`, in the look of its present state. */
export function ButtonFrame<Size extends string>({
  theme,
  size,
  variant = 'solid',
  disabled,
  isLoading,
  m,
  mt,
  mb,
  p,
  style,
  children,
  ...touchableProps
}: IButtonFrameProps<Size>) {
  const [isPressed, setIsPressed] = useState(false);
  const [isFocused, focusHandlers] = useKeyboardFocus();
  const hasLargerLetters = useLabelLines() > 1;
  const state: ButtonState =
    (disabled && 'disabled') ||
    (isLoading && 'loading') ||
    (isPressed && 'active') ||
    (isFocused && 'focus') ||
    'normal';
  const look = buttonLook(theme, variant, state, size);

  return (
    <Touchable
      {...touchableProps}
      {...focusHandlers}
      disabled={disabled || isLoading}
      aria-busy={isLoading}
      activeOpacity={look.opacity}
      behavior="opacity"
      hitSlop={hitSlopFor(look.height ?? 0)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.frame,
        boxOf(look),
        // A square keeps its sides; a button with a label grows with the phone's letters.
        hasLargerLetters && !look.width && { height: 'auto', minHeight: look.height },
        p === undefined ? paddingOf(look) : styles.unbound,
        spacingStyle({ m, mt, mb, p }),
        style,
      ]}
    >
      {children(look)}
    </Touchable>
  );
}

function boxOf({ backgroundColor, opacity, width, height, border }: IButtonLook): ViewStyle {
  return { backgroundColor, opacity, width, height, ...borderStyle(border) };
}

function paddingOf({ padding, border }: IButtonLook): ViewStyle | undefined {
  if (!padding) return undefined;
  // The thicker border of the focus grows inwards, so that nothing moves.
  const growth = border.width - 1;
  return {
    paddingHorizontal: padding.horizontal - growth,
    paddingTop: (padding.top ?? padding.vertical) - border.width,
    paddingBottom: padding.vertical - border.width,
  };
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', outlineOffset: 2 },
  unbound: { height: 'auto', minHeight: 0 },
});
