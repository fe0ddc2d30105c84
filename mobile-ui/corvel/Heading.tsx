import { type IThemedTextProps, ThemedText } from './ThemedText';
import type { HeadingSize } from './themes/typographyThemes';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface IHeadingProps extends IThemedTextProps {
  size?: HeadingSize;
  inverted?: boolean;
}

export function Heading({ size = 'md', inverted, ...props }: IHeadingProps) {
  const { color, sizes } = useComponentTheme('Heading', useColorMode(inverted));
  return <ThemedText role="heading" {...props} look={{ color, ...sizes[size] }} />;
}
