import { Color } from 'mobile-ui/colors/Color';
import { RefreshControl, type RefreshControlProps } from 'react-native';

/** A list's `refreshControl`. The list adds props of its own, which must all be passed on. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[Color.Primary]} tintColor={Color.Primary} {...props} />;
}
