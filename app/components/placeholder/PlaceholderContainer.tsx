import { I18n } from 'app/config/translations/I18n';
import { useLoop } from 'mobile-ui/loading/useLoop';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

interface IPlaceholderContainerProps {
  /** The two opacities between which the shapes breathe. */
  opacityOn?: number;
  opacityOff?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const BREATH_MS = 1600;

/** Lays its shapes out like a view. A screen reader hears them as one "loading". */
export function PlaceholderContainer({ opacityOn = 1, opacityOff = 0.5, style, children }: IPlaceholderContainerProps) {
  const opacity = useLoop(BREATH_MS).interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [opacityOn, opacityOff, opacityOn],
  });
  return (
    <Animated.View accessible role="progressbar" aria-label={I18n.t('MOBILE_UI.LOADING')} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
