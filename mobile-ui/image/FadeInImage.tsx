import { type IImageProps, Image } from 'app/platform/Image';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { useState } from 'react';
import { Animated, Easing, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

const FADE = { duration: 200, easing: Easing.linear };

/** A layer that fills its box and stays transparent until its picture has loaded. */
export function FadeInImage({
  layerStyle,
  style,
  onLoad,
  ...imageProps
}: IImageProps & { layerStyle?: StyleProp<ImageStyle> }) {
  const [isLoaded, setIsLoaded] = useState(false);
  const opacity = useTransitionTo(isLoaded ? 1 : 0, FADE);

  function show() {
    setIsLoaded(true);
    onLoad?.();
  }

  return (
    <Animated.View style={[StyleSheet.absoluteFill, layerStyle, { opacity }]}>
      <Image {...imageProps} style={[StyleSheet.absoluteFill, style]} onLoad={show} />
    </Animated.View>
  );
}
