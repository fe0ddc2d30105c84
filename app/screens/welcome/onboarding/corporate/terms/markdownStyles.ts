import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';

const { Text, Primary } = LightThemeColors;
const medium = { fontFamily: getFontFamily({ weight: 500 }), fontWeight: '500' } as const;
const heading = { ...medium, fontSize: unit(2.25), color: Text.DarkGray, marginTop: unit(2) };

/** Text takes over the styles of the nodes around it, so `body` is the plain text of paragraphs and lists alike. */
export const markdownStyles = {
  body: { fontFamily: getFontFamily({ weight: 400 }), fontSize: unit(2), lineHeight: unit(3), color: Text.MediumGray },
  heading1: heading,
  heading2: heading,
  heading3: heading,
  paragraph: { marginTop: unit(1), marginBottom: unit(1) },
  strong: medium,
  link: { ...medium, fontSize: unit(2), color: Primary, letterSpacing: 1.25, textDecorationLine: 'none' },
} as const;
