import type { IResponsiveScreenBreaks, IScreenSizes } from 'mobile-ui/types';
import { Dimensions, PixelRatio } from 'react-native';

export function readScreenSize(breaks: IResponsiveScreenBreaks): IScreenSizes {
  const pixels = PixelRatio.getPixelSizeForLayoutSize(Dimensions.get('screen').width);
  if (pixels >= breaks.large) return 'large';
  return pixels >= breaks.medium ? 'medium' : 'small';
}
