import { Color } from 'mobile-ui/colors/Color';
import { ProfessionalColors } from 'mobile-ui/colors/ProfessionalColors';
import Svg, { Path } from 'react-native-svg';

const TROPHY =
  'M6.5 3h12v2h3v3a4 4 0 0 1-3.6 4 6 6 0 0 1-4.4 3.4V19h4v2h-10v-2h4v-3.6A6 6 0 0 1 7.1 12 4 4 0 0 1 3.5 8V5h3zm2 2v4.5a4 4 0 0 0 8 0V5zm-3 2v1a2 2 0 0 0 1 1.7V7zm13 0v2.7a2 2 0 0 0 1-1.7V7z';

const GIFT =
  'M8 2c1.8 0 3.1 1.2 4 2.7C12.9 3.2 14.2 2 16 2a3.2 3.2 0 0 1 2.7 5H22v6h-2v9H4v-9H2V7h3.3A3.2 3.2 0 0 1 8 2zm0 2a1.5 1.5 0 0 0 0 3h2.9C10.2 5.2 9.1 4 8 4zm8 0c-1.1 0-2.2 1.2-2.9 3H16a1.5 1.5 0 0 0 0-3zM4 9v2h7V9zm9 0v2h7V9zm-7 4v7h5v-7zm7 0v7h5v-7z';

export function PopularBadgeIcon() {
  return (
    <Svg width={25} height={24} viewBox="0 0 25 24">
      <Path d={TROPHY} fill={Color.White} fillRule="evenodd" />
    </Svg>
  );
}

export function CourtesySessionBadgeIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path d={GIFT} fill={ProfessionalColors.courtesy.color} fillRule="evenodd" />
    </Svg>
  );
}
