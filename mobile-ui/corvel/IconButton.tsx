import { ButtonFrame, type ISharedButtonProps } from './ButtonFrame';
import { Icon } from './Icon';
import type { GlyphName } from './icon/iconMap';
import { Spinner } from './Spinner';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface IIconButtonProps extends ISharedButtonProps {
  icon?: GlyphName;
  /** The glyph says nothing to a screen reader. */
  accessibilityLabel: string;
  size?: 'xs' | 'sm' | 'md' | 'lg';
  inverted?: boolean;
}

export function IconButton({ icon, size = 'md', inverted, ...props }: IIconButtonProps) {
  const theme = useComponentTheme('IconButton', useColorMode(inverted));
  return (
    <ButtonFrame {...props} theme={theme} size={size}>
      {(look) =>
        props.isLoading ? (
          <Spinner size={look.spinner.size} color={look.spinner.color} />
        ) : (
          <Icon name={icon ?? look.icon.name} size={look.icon.size} color={look.icon.color} />
        )
      }
    </ButtonFrame>
  );
}
