import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 500 }), fontSize: 16, lineHeight: 24 };

export function DeprecatedSubheader2(props: IDeprecatedTextProps) {
  return <FixedText testID="text-subheader" {...props} font={font} />;
}
