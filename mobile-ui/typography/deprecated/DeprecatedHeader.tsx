import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 700 }), fontSize: 24, lineHeight: 32 };

export function DeprecatedHeader(props: IDeprecatedTextProps) {
  return <FixedText testID="text-header" {...props} font={font} />;
}
