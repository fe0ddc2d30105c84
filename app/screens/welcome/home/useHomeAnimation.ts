import { device } from 'app/platform/device';
import { os } from 'app/platform/os';
import { OnboardingHomeAT } from 'app/screens/welcome/trackers/OnboardingHomeAT';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Easing } from 'react-native';
import { homeDimensions } from './homeDimensions';

const SPLASH = 1;
const OPEN = 0;

export type HomeAnimation = ReturnType<typeof useHomeAnimation>;

/** The opening: the logo rises from the middle of the splash, and the offer grows into view beneath it. */
export function useHomeAnimation(isOpen: boolean) {
  const dimensions = homeDimensions(useScreenDimensions().height, os.name);
  const restingTop = (device.statusBarHeight ?? 0) + unit(1);
  const animatedRef = useTransitionTo(isOpen ? OPEN : SPLASH, {
    from: SPLASH,
    duration: 200,
    easing: Easing.ease,
    onEnd: (reached) => reached === OPEN && OnboardingHomeAT.loaded(),
  });
  const between = (open: number, splash: number) =>
    animatedRef.interpolate({ inputRange: [OPEN, SPLASH], outputRange: [open, splash] });

  return {
    animatedRef,
    dimensions,
    restingTop,
    scale: between(1, 0),
    imageSize: between(dimensions.SIZE_IMAGE, dimensions.MAX_SIZE_IMAGE),
    topImage: between(restingTop, dimensions.MIDDLE_POSITION_IMAGE),
  };
}
