import { unit } from 'mobile-ui/grid/unit';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

export const MARGIN_HORIZONTAL = unit(2);

export function useSessionCardLayout() {
  const { width } = useSafeAreaFrame();
  const { left, right } = useSafeAreaInsets();
  return { containerWidth: width - 2 * MARGIN_HORIZONTAL - left - right };
}
