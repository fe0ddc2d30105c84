import { LumoActivityIndicator } from 'app/components/legacy/LumoActivityIndicator';
import { Image } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { ContentColors } from 'mobile-ui/colors/ContentColors';
import { NAV_BAR_SIZE } from 'mobile-ui/nav-bar/NAV_BAR_SIZE';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLanding } from './ContentContext';

const HIDDEN_BY_BODY = 80;

/** The cover. The page scrolls over it at twice its speed, and stretches it when pulled down. */
export function LandingBackground() {
  const { content, scrollY, blockHeight } = useLanding();
  const [isLoading, setIsLoading] = useState(true);
  const height = NAV_BAR_SIZE + blockHeight + HIDDEN_BY_BODY;

  // Transforms instead of a changing height, which the native driver cannot animate.
  const inputRange = [-height, 0, height];
  const translateY = scrollY.interpolate({ inputRange, outputRange: [height / 2, 0, -height / 2] });
  const scale = scrollY.interpolate({ inputRange, outputRange: [2, 1, 1] });

  return (
    <Animated.View style={[styles.cover, { height, transform: [{ translateY }, { scale }] }]}>
      {content.landscapeCover ? (
        <>
          {isLoading && <LumoActivityIndicator color={Color.White} />}
          <Image
            source={{ uri: content.landscapeCover }}
            style={StyleSheet.absoluteFill}
            onLoadEnd={() => setIsLoading(false)}
          />
        </>
      ) : null}
      <View style={styles.veil} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'center', backgroundColor: Color.Primary },
  veil: { position: 'absolute', inset: 0, opacity: 0.5, backgroundColor: ContentColors.CoverVeil },
});
