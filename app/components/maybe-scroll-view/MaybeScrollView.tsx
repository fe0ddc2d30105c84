import { LinearGradient } from 'expo-linear-gradient';
import { unit } from 'mobile-ui/grid/unit';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

interface IMaybeScrollViewProps extends ScrollViewProps {
  scrollEnableStateChange?: (isScrollable: boolean) => void;
  /** Hints that there is more below, until the end is reached. */
  showBottomShadow?: boolean;
}

const SHADOW = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0.2)'] as const;
const SHADOW_FADE_DISTANCE = 10;

/** Scrolls only when its content does not fit, unless `scrollEnabled` decides. */
export function MaybeScrollView({ scrollEnableStateChange, showBottomShadow, ...props }: IMaybeScrollViewProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const [frameHeight, setFrameHeight] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));

  const overflow = Math.round(contentHeight - frameHeight);
  const isScrollable = props.scrollEnabled ?? (frameHeight > 0 && overflow > 0);

  const report = useEffectEvent(() => scrollEnableStateChange?.(isScrollable));
  useEffect(() => {
    report();
  }, [isScrollable]);

  const shadowOpacity = offset.interpolate({
    inputRange: [overflow - SHADOW_FADE_DISTANCE, overflow],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  return (
    <>
      <ScrollView
        {...props}
        style={[styles.scroll, props.style]}
        scrollEnabled={isScrollable}
        scrollEventThrottle={16}
        onContentSizeChange={(width, height) => {
          props.onContentSizeChange?.(width, height);
          setContentHeight(height);
        }}
        onLayout={(event) => {
          props.onLayout?.(event);
          setFrameHeight(event.nativeEvent.layout.height);
        }}
        onScroll={(event) => {
          props.onScroll?.(event);
          offset.setValue(event.nativeEvent.contentOffset.y);
        }}
      />
      {showBottomShadow && isScrollable && (
        <View style={styles.bottomEdge}>
          <Animated.View style={[styles.shadow, { opacity: shadowOpacity }]}>
            <LinearGradient colors={SHADOW} style={StyleSheet.absoluteFill} />
          </Animated.View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { alignSelf: 'stretch' },
  bottomEdge: { alignSelf: 'stretch', pointerEvents: 'none' },
  shadow: { position: 'absolute', left: 0, right: 0, bottom: 0, height: unit(2) },
});
