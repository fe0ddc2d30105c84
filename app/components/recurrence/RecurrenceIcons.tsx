import { RecurrenceColors, SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Color } from 'mobile-ui/colors/Color';
import Svg, { Circle, Path } from 'react-native-svg';

const LINE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function SuccessCheckIcon() {
  return (
    <Svg width={26} height={26} viewBox="0 0 26 26" aria-hidden>
      <Circle cx={13} cy={13} r={13} fill={RecurrenceColors.success} />
      <Path d="M7.5 13.5l4 4 7-8" {...LINE} stroke={Color.White} strokeWidth={2.5} />
    </Svg>
  );
}

export function FeedbackErrorIcon() {
  return (
    <Svg width={48} height={49} viewBox="0 0 48 49" aria-hidden testID="FeedbackErrorIcon">
      <Circle cx={24} cy={24.5} r={24} fill={RecurrenceColors.error} />
      <Path d="M16 16.5l16 16M32 16.5l-16 16" {...LINE} stroke={Color.White} strokeWidth={4} />
    </Svg>
  );
}

export function RecurrenceArrowsIcon({ size = 24 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path
        d="M20 11A8.1 8.1 0 0 0 4.5 9M4 5v4h4M4 13a8.1 8.1 0 0 0 15.5 2m.5 4v-4h-4"
        {...LINE}
        stroke={SessionCardColors.primary}
      />
    </Svg>
  );
}

export function CalendarClockIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Path
        d="M11 21H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v4H3M15 3v4M7 3v4M18 16.5V18l1 1"
        {...LINE}
        stroke={Color.White}
      />
      <Circle cx={18} cy={18} r={4} {...LINE} stroke={Color.White} />
    </Svg>
  );
}
