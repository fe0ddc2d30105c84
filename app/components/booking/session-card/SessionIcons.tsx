import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Color } from 'mobile-ui/colors/Color';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

const BOX = { width: 17, height: 18, viewBox: '0 0 17 18', fill: 'none' };
const DISC = { cx: 8.5, cy: 9, r: 8.5 };
const LINE = { strokeWidth: 0.9, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function InPersonSessionIcon(props: SvgProps) {
  return (
    <Svg {...BOX} {...props}>
      <Circle {...DISC} fill={SessionCardColors.badgeLight} />
      <Circle {...DISC} fill={Color.White} />
      <Path
        {...LINE}
        stroke={SessionCardColors.neutralDark02}
        d="M4 13.5h9M5.5 13.5v-9h6v9M7.3 6.7h.4M9.3 6.7h.4M7.3 8.9h.4M9.3 8.9h.4M8.5 13.5v-2"
      />
    </Svg>
  );
}

export function OnlineSessionIcon(props: SvgProps) {
  return (
    <Svg {...BOX} {...props}>
      <Circle {...DISC} fill={SessionCardColors.badgeLight} />
      <Circle {...DISC} fill={Color.White} opacity={0.8} />
      <Path
        {...LINE}
        stroke={SessionCardColors.text}
        d="M5 6h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1ZM10 8l3-1.4v4.8L10 10"
      />
    </Svg>
  );
}
