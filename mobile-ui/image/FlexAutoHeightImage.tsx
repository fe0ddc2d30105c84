import { type IImageProps, Image } from 'app/platform/Image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAspectRatio } from './useAspectRatio';

/** Fills the width and takes the height that keeps the picture's shape. Its children lie over it. */
export function FlexAutoHeightImage({ style, children, ...imageProps }: IImageProps & { children?: ReactNode }) {
  const aspectRatio = useAspectRatio(imageProps.source);
  return (
    <View style={[styles.box, { aspectRatio }, style]}>
      <Image {...imageProps} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', overflow: 'hidden' } });
