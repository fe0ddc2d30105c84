import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonFrame, type ISharedButtonProps } from './ButtonFrame';
import { Icon } from './Icon';
import type { GlyphName } from './icon/iconMap';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface IButtonProps extends ISharedButtonProps {
  text?: string;
  /** Stands in for `text`. */
  children?: ReactNode;
  size?: 'sm' | 'md' | 'lg';
  /** Follows the text. */
  icon?: GlyphName;
  inverted?: boolean;
}

export function Button({ text, children, size = 'md', icon, inverted, ...props }: IButtonProps) {
  const theme = useComponentTheme('Button', useColorMode(inverted));
  const content = text ?? children;
  const labelLines = useLabelLines();
  return (
    <ButtonFrame
      accessibilityLabel={typeof content === 'string' ? content : undefined}
      {...props}
      theme={theme}
      size={size}
    >
      {(look) => (
        <>
          {typeof content === 'string' ? (
            <Text size={look.text?.textSize} color={look.text?.color} numberOfLines={labelLines} style={styles.label}>
              {content}
            </Text>
          ) : (
            content
          )}
          {props.isLoading && (
            <Spinner
              size={look.spinner.size}
              color={look.spinner.color}
              style={{ marginLeft: look.spinner.margin?.left }}
            />
          )}
          {icon && !props.isLoading && (
            <Icon
              name={icon}
              size={look.icon.size}
              color={look.icon.color}
              style={{ marginLeft: look.icon.margin?.left, marginTop: look.icon.margin?.top }}
            />
          )}
        </>
      )}
    </ButtonFrame>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1, textAlign: 'center' } });
