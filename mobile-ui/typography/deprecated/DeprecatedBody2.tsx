import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 400 }), fontSize: 14, lineHeight: 24 };

export function DeprecatedBody2(props: IDeprecatedTextProps) {
  return <FixedText testID="text-body" {...props} font={font} tone="body" />;
}
