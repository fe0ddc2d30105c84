import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

export function ClockIcon({ color, ...props }: SvgProps) {
  return (
    <Svg width={24} height={25} viewBox="0 0 24 25" fill="none" {...props}>
      <Circle cx={12} cy={12.5} r={8.25} stroke={color} strokeWidth={1.5} />
      <Path d="M12 7.5v5h3" stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
