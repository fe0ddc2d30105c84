import { Color } from 'mobile-ui/colors/Color';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';

const DEFAULT_SIZE = 14;
const LEADING = 1.45;

export function markdownStyles(accent: string, textColor: string, fontSize = DEFAULT_SIZE) {
  const fontFamily = getFontFamily({ weight: 400 });
  const measures = { fontSize, lineHeight: Math.round(fontSize * LEADING) };
  return {
    body: { fontFamily, fontSize, color: textColor },
    paragraph: measures,
    list_item: measures,
    span: { fontFamily, color: Color.Text.MediumGray },
    strong: { fontFamily, fontWeight: '400', color: accent },
    link: { ...measures, color: textColor, textDecorationLine: 'underline' },
  } as const;
}
