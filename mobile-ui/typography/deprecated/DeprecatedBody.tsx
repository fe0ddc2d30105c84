import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 500 }), fontSize: 14, lineHeight: 20 };

export function DeprecatedBody(props: IDeprecatedTextProps) {
  return <FixedText testID="text-body" {...props} font={font} />;
}
