import { Icon } from 'mobile-ui/corvel/Icon';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type INavButtonProps, NavButtonBase } from './NavButtonBase';
import { navButtonStyle } from './navButtonStyle';

interface INavTextButtonProps extends INavButtonProps {
  text: string;
  textColor?: string;
  textStyles?: StyleProp<TextStyle>;
  leftIcon?: ComponentProps<typeof Icon>;
  rightIcon?: ComponentProps<typeof Icon>;
}

export function NavTextButton({ text, textColor, textStyles, leftIcon, rightIcon, ...props }: INavTextButtonProps) {
  const gaps = [leftIcon && navButtonStyle.gapBefore, rightIcon && navButtonStyle.gapAfter];
  // With larger letters the bar's title needs the room, so a button that has an icon shows only that.
  const hasText = useLabelLines() === 1 || !(leftIcon || rightIcon);
  return (
    <NavButtonBase accessibilityLabel={text} {...props} disableIcon>
      {leftIcon && <Icon {...leftIcon} />}
      {hasText && (
        <Text style={[navButtonStyle.text, textColor ? { color: textColor } : null, textStyles, gaps]}>{text}</Text>
      )}
      {rightIcon && <Icon {...rightIcon} />}
    </NavButtonBase>
  );
}
