import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { withAnnouncement } from 'mobile-ui/typography/withAnnouncement';
import { Text, type TextProps, type TextStyle } from 'react-native';

export interface IDeprecatedTextProps extends TextProps {
  /** "light" is white, for dark grounds. */
  variant?: 'light' | 'dark';
}

interface IFixedTextProps extends IDeprecatedTextProps {
  font: TextStyle;
  tone?: 'dark' | 'body' | 'caption';
}

export function FixedText({ font, tone = 'dark', variant, style, ...textProps }: IFixedTextProps) {
  const color = defaultTheme()[variant === 'light' ? 'light' : tone];
  return withAnnouncement(<Text {...textProps} style={[font, { color }, style]} />);
}
