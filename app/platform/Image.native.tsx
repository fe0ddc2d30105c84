import { Image as CachingImage } from 'expo-image';
import type { IImageProps } from './Image';

const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

export function Image({ resizeMode = 'cover', defaultSource, ...props }: IImageProps) {
  return (
    <CachingImage
      {...props}
      placeholder={defaultSource}
      contentFit={CONTENT_FITS[resizeMode]}
      accessible={Boolean(props.accessibilityLabel)}
    />
  );
}
