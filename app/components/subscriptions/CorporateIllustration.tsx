import { Color } from 'mobile-ui/colors/Color';
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

const PEOPLE_AT = [26, 47, 68];

/** A heart with a handshake, joined to three people. */
export function CorporateIllustration(props: SvgProps) {
  return (
    <Svg width={94} height={58} viewBox="0 0 94 58" aria-hidden {...props}>
      <Path d="M14 8h78L80 56H2z" fill={Color.Background[200]} />
      <Path d="M47 25 37 15a6.5 6.5 0 0 1 10-9 6.5 6.5 0 0 1 10 9z" fill={Color.Primary} />
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        <Path d="m41 12 4-2 3 1.5M53 12l-3-2-4 3 1.5 1 2-1 2 2-4 3.5-5-4" stroke={Color.White} />
        <Path d="M47 25v9M26 34v-4h42v4" stroke={Color.Primary} />
      </G>
      {PEOPLE_AT.map((x) => (
        <G key={x} stroke={Color.Primary}>
          <Circle cx={x} cy={40} r={4} fill={Color.Secondary.CyberYellow} />
          <Path d={`M${x - 7} 54v-2a7 6.5 0 0 1 14 0v2z`} fill={Color.Majorelle[200]} />
        </G>
      ))}
    </Svg>
  );
}
