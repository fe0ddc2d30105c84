import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 400 }), fontSize: 12, lineHeight: 16 };

export function DeprecatedCaption(props: IDeprecatedTextProps) {
  return <FixedText testID="text-caption" {...props} font={font} tone="caption" />;
}
