import { Image as CachingImage } from 'expo-image';
import type { IImageProps } from './Image';

const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

export function Image({ resizeMode = 'cover', ...props }: IImageProps) {
  return (
    <CachingImage {...props} contentFit={CONTENT_FITS[resizeMode]} accessible={Boolean(props.accessibilityLabel)} />
  );
}
