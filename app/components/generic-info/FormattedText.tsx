import { Markdown } from 'mobile-ui/markdown/Markdown';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import type { TextStyle } from 'react-native';

export type FormattedTextStyle = Pick<TextStyle, 'color' | 'fontSize' | 'lineHeight' | 'textAlign'>;

const FLUSH = { marginTop: 0, marginBottom: 0 };

/** A short text in Markdown, without the room that a paragraph would keep around itself. */
export function FormattedText({ text, style }: { text: string; style?: FormattedTextStyle }) {
  const body = { fontFamily: getFontFamily({ weight: 400 }), ...style };
  return <Markdown style={{ body, paragraph: FLUSH }}>{text}</Markdown>;
}
