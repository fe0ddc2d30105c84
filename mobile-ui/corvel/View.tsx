import { View as NativeView, type ViewProps } from 'react-native';
import { type ISpacingProps, spacingStyle } from './tokens/spacingStyle';

export function View({ m, mt, mb, p, style, ...props }: ViewProps & ISpacingProps) {
  return <NativeView {...props} style={[spacingStyle({ m, mt, mb, p }), style]} />;
}
