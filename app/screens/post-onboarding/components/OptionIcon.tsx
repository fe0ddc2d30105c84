import { isValidSvgUri } from 'app/components/widgets/rules/isValidSvgUri';
import { RemoteSvg } from 'app/platform/RemoteSvg';
import { Color } from 'mobile-ui/colors/Color';
import { ActivityIndicator } from 'react-native';

/** An icon that the server names, in white whatever its own colours. */
export function OptionIcon({ uri, size }: { uri?: string; size: number }) {
  if (!isValidSvgUri(uri)) return null;
  const spinner = <ActivityIndicator aria-hidden color={Color.White} />;
  return <RemoteSvg uri={uri} width={size} height={size} color={Color.White} loadingView={spinner} />;
}
