import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 500 }), fontSize: 18, lineHeight: 24 };

export function DeprecatedSubheader(props: IDeprecatedTextProps) {
  return <FixedText testID="text-subheader" {...props} font={font} />;
}
