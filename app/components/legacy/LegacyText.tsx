import { FONT_STYLES } from 'mobile-ui/legacy/FONT_STYLES';
import { withAnnouncement } from 'mobile-ui/typography/withAnnouncement';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { TextMixin } from './TextMixin';
import { TextType } from './TextType';

interface ILegacyTextProps extends TextProps {
  t?: TextType;
  mx?: TextMixin | readonly TextMixin[];
  noMargins?: boolean;
  color?: string;
}

const TYPES: Record<TextType, TextStyle> = {
  [TextType.FieldText]: FONT_STYLES.formFieldText.main,
  [TextType.SmallText]: FONT_STYLES.smallText.main,
  [TextType.MediumText]: FONT_STYLES.mediumText.main,
  [TextType.BodyText]: FONT_STYLES.bodyText.main,
  [TextType.SeparatorText]: FONT_STYLES.separatorText.main,
  [TextType.H5]: FONT_STYLES.h5.main,
  [TextType.H4]: FONT_STYLES.h4.main,
  [TextType.H3]: FONT_STYLES.h3.main,
  [TextType.H2]: FONT_STYLES.h2.main,
  [TextType.H1]: FONT_STYLES.h1.main,
};

const MIXINS: Record<TextMixin, TextStyle> = {
  [TextMixin.BodyTextStrong]: FONT_STYLES.bodyText.mixins.strong,
  [TextMixin.H1Strong]: FONT_STYLES.h1.mixins.strong,
};

// Both, because `marginBottom` wins over `margin` whatever their order, and the headings set `marginBottom`.
const NO_MARGINS = { margin: 0, marginBottom: 0 };

/** The text of older screens. New code uses the kit's `Text`. */
export function LegacyText({ t, mx = [], noMargins, color, style, ...textProps }: ILegacyTextProps) {
  const mixins = [mx].flat().map((mixin) => MIXINS[mixin]);
  return withAnnouncement(
    <Text {...textProps} style={[t && TYPES[t], mixins, noMargins && NO_MARGINS, color ? { color } : null, style]} />,
  );
}
