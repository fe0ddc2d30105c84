import { Color } from 'mobile-ui/colors/Color';
import Svg, { Path, type SvgProps } from 'react-native-svg';

const LETTERS =
  'M10 2.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15M26 17.5v-9a6 6 0 0 1 12 0v9-9a6 6 0 0 1 12 0v9M58 2.5l8 15 8-15M83 2.5v15';

/** The name in white, 87 wide for 20 high. */
export function OmviWordmark(props: Pick<SvgProps, 'width' | 'height' | 'style'>) {
  return (
    <Svg viewBox="0 0 87 20" {...props}>
      <Path d={LETTERS} fill="none" stroke={Color.White} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
