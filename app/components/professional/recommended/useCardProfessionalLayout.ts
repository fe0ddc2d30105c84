import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface LayoutSettings {
  /** How much of the screen's width, and of the measured height, the card leaves free. */
  extraWidth?: number;
  extraHeight?: number;
  maxWidth?: number;
  maxHeight?: number;
  onlyOnce?: boolean;
}

/** One size for all cards. The height is 0 until the view that gets `onLayout` has been measured. */
export function useCardProfessionalLayout(settings: LayoutSettings = {}) {
  const { extraWidth = 0, extraHeight = 0, maxHeight = 0, maxWidth, onlyOnce = true } = settings;
  const { width } = useScreenDimensions();
  const insets = useSafeAreaInsets();
  const [measured, onLayout] = useOnLayout({ onlyOnce });
  return {
    onLayout,
    itemWidth: (maxWidth ?? width) - extraWidth - insets.left - insets.right,
    itemHeight: Math.min((measured.height || extraHeight) - extraHeight, maxHeight),
  };
}
