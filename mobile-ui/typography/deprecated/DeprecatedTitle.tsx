import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { FixedText, type IDeprecatedTextProps } from './FixedText';

const font = { fontFamily: getFontFamily({ weight: 700 }), fontSize: 40, lineHeight: 48 };

export function DeprecatedTitle(props: IDeprecatedTextProps) {
  return <FixedText testID="text-title" {...props} font={font} />;
}
