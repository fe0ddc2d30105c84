/*
 * Draws text in the calendar's size, colour and centring, which a caller's props can override.
 */
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { colors } from './colors';

export function CalendarText(props: TextProps) {
  return <Text.Body2 size={15} color={colors.day.text} align="center" {...props} />;
}
