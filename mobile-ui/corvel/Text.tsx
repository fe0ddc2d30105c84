import { type IThemedTextProps, ThemedText } from './ThemedText';
import type { TextSize } from './themes/typographyThemes';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface ITextProps extends IThemedTextProps {
  size?: TextSize;
  inverted?: boolean;
}

export function Text({ size = 'md', inverted, ...props }: ITextProps) {
  const { color, sizes } = useComponentTheme('Text', useColorMode(inverted));
  return <ThemedText {...props} look={{ color, ...sizes[size] }} />;
}

function MediumText(props: ITextProps) {
  return <Text medium {...props} />;
}

Text.Regular = Text;
Text.Medium = MediumText;
