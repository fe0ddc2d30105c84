import { unit } from 'mobile-ui/grid/unit';
import { navBarHeight } from 'mobile-ui/nav-bar/navBarHeight';

/** Where the presentation's disc and picture stand. On a phone the disc hangs from the top edge. */
export function calcAnimationDimensions({ width, height }: { width: number; height: number }) {
  const x = width / 2;
  const isWide = x > 0.35 * height;
  const circleHeight = isWide ? 0.8 * width : 0.35 * height;
  const imageTopPosition = isWide ? 0 : circleHeight / 3;
  return {
    width,
    circleHeight,
    imageTopPosition,
    coordinates: { x, y: isWide ? -circleHeight / 2 : 0, r: circleHeight },
    viewHeight: isWide ? circleHeight / 2 + unit(13) : circleHeight + (navBarHeight.current || imageTopPosition),
  };
}
