import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const MARGIN_HORIZONTAL = unit(2);

export function useSessionCardLayout() {
  const { width } = useScreenDimensions();
  const { left, right } = useSafeAreaInsets();
  return { containerWidth: width - 2 * MARGIN_HORIZONTAL - left - right };
}
