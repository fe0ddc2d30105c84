import { BookingColors, SessionCardColors } from 'mobile-ui/colors/BookingColors';
import Svg, { G, Path, type SvgProps } from 'react-native-svg';

const CLOUD = 'M24 60a15 15 0 0 1-5-29A15 15 0 0 1 35 12a17 17 0 0 1 32 9 13 13 0 0 1 9 15 13 13 0 0 1-11 24Z';
const SHADE = 'M10 50c16 8 52 7 68-2a13 13 0 0 1-13 12H24a15 15 0 0 1-14-10Z';

/** A cloud with long arms and legs, and a tear. */
export function EmptySessionsIllustration(props: SvgProps) {
  return (
    <Svg width={88} height={106} viewBox="0 0 88 106" fill="none" aria-hidden {...props}>
      <Path d={CLOUD} fill={SessionCardColors.borderColor} />
      <Path d={SHADE} fill={BookingColors.selected} />
      <Path d="M55 36c-4 5-3 8 0 8s4-3 0-8Z" fill={SessionCardColors.badgeLight} />
      <G stroke={SessionCardColors.outline} strokeWidth={1.609} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M29 31q4 4 8 0M51 31q4 4 8 0M39 44q5-5 10 0" />
        <Path d="M17 45C8 56 6 70 9 82l-4 3M71 45c9 11 11 25 8 37l4 3" />
        <Path d="M36 57c-2 16-1 31 0 46h-7M52 57c2 16 1 31 0 46h7" />
      </G>
    </Svg>
  );
}
