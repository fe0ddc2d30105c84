/*
 * Draws a small arrow image, 6 by 4 unless told otherwise; `style` comes last, so it wins over
 * `width` and `height`.
 */
import { type IImageProps, Image } from 'app/platform/Image';
import arrow from './assets/arrow.svg';

interface IArrowIndicatorProps extends Omit<IImageProps, 'source'> {
  width?: number;
  height?: number;
}

export function ArrowIndicator({ width = 6, height = 4, style, ...imageProps }: IArrowIndicatorProps) {
  return <Image {...imageProps} source={arrow} resizeMode="contain" style={[{ width, height }, style]} />;
}
