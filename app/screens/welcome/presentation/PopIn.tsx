import { Image, type ImageSource } from 'app/platform/Image';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Animated, Easing, type ViewStyle } from 'react-native';

interface IPopInProps {
  source: ImageSource;
  size: number;
  /** It plays each time this turns true. */
  isShown: boolean;
  /** Its turn within the slide's one second, from 0 (at once) to 1 (last). */
  turn: number;
  /** Within the picture that it belongs to. */
  place: Pick<ViewStyle, 'top' | 'left'>;
}

const SLIDE_MS = 1000;
const OWN_SHARE = 0.4;

/** A small sign that grows into a slide's picture. */
export function PopIn({ source, size, isShown, turn, place }: IPopInProps) {
  const time = useTransitionTo(isShown ? 1 : 0, { from: 0, duration: isShown ? SLIDE_MS : 0, easing: Easing.linear });
  const start = turn * (1 - OWN_SHARE);
  const inputRange = [start, start + OWN_SHARE * 0.7, start + OWN_SHARE];
  const opacity = time.interpolate({ inputRange, outputRange: [0, 1, 1], extrapolate: 'clamp' });
  const scale = time.interpolate({ inputRange, outputRange: [0.4, 1.08, 1], extrapolate: 'clamp' });

  return (
    <Animated.View style={{ position: 'absolute', ...place, opacity, transform: [{ scale }] }}>
      <Image source={source} style={{ width: size, height: size }} />
    </Animated.View>
  );
}
