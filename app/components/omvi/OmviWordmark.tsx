import { Color } from 'mobile-ui/colors/Color';
import Svg, { Path, type SvgProps } from 'react-native-svg';

const LETTERS =
  'M10 2.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15M26 17.5v-9a6 6 0 0 1 12 0v9-9a6 6 0 0 1 12 0v9M58 2.5l8 15 8-15M83 2.5v15';

type IOmviWordmarkProps = Pick<SvgProps, 'width' | 'height' | 'style' | 'stroke' | 'strokeWidth'>;

/** The index's name, 87 wide for 20 high. */
export function OmviWordmark({ stroke = Color.White, strokeWidth = 3, ...props }: IOmviWordmarkProps) {
  return (
    <Svg viewBox="0 0 87 20" {...props}>
      <Path
        d={LETTERS}
        fill="none"
        stroke={stroke}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
