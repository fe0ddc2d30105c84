import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export interface SnapPagerHandle {
  currentIndex: number;
  snapToItem(index: number): void;
  snapToNext(): void;
  snapToPrev(): void;
}

export interface ISnapPagerProps extends Omit<ScrollViewProps, 'children' | 'style'> {
  slides: ReactElement[];
  currentIndex: number;
  onSnapToItem: (index: number) => void;
  sliderWidth: number;
  itemWidth: number;
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  /** How many slides are drawn at first. The others follow after the first layout. */
  initialNumToRender?: number;
  containerCustomStyle?: StyleProp<ViewStyle>;
  ref?: Ref<SnapPagerHandle>;
}

// The browser knows no `snapToInterval`; its own scroll snapping does the same.
const inBrowser = (style: object): object | undefined => (Platform.OS === 'web' ? style : undefined);
const SNAPPING_ROW = inBrowser({ scrollSnapType: 'x mandatory' });
const SNAPPING_SLIDE = inBrowser({ scrollSnapAlign: 'center', scrollSnapStop: 'always' });

/** A row that comes to rest with one slide in its middle. Keyboards and screen readers reach only that slide. */
export function SnapPager({
  slides,
  currentIndex,
  onSnapToItem,
  sliderWidth,
  itemWidth,
  inactiveSlideScale = 1,
  inactiveSlideOpacity = 1,
  initialNumToRender = Infinity,
  containerCustomStyle,
  onScroll,
  onLayout,
  ref,
  ...scrollProps
}: ISnapPagerProps) {
  const row = useRef<ScrollView>(null);
  const isMotionReduced = useReducedMotion();
  const [offset] = useState(() => new Animated.Value(0));
  const [isLaidOut, setIsLaidOut] = useState(false);
  const existing = (index: number) => Math.max(0, Math.min(slides.length - 1, index));

  useImperativeHandle(ref, () => {
    const snapToItem = (index: number) =>
      row.current?.scrollTo({ x: existing(index) * itemWidth, animated: !isMotionReduced });
    return {
      currentIndex,
      snapToItem,
      snapToNext: () => snapToItem(currentIndex + 1),
      snapToPrev: () => snapToItem(currentIndex - 1),
    };
  });

  // Browsers report no end of a scroll, nor do scrolls by code. So a slide becomes current halfway there.
  function follow(event: NativeSyntheticEvent<NativeScrollEvent>) {
    onScroll?.(event);
    const nearest = existing(Math.round(event.nativeEvent.contentOffset.x / itemWidth));
    if (nearest !== currentIndex) onSnapToItem(nearest);
  }

  const awayFrom = (index: number, inactive: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((place) => place * itemWidth),
      outputRange: [inactive, 1, inactive],
      extrapolate: 'clamp',
    });

  return (
    <Animated.ScrollView
      horizontal
      snapToInterval={itemWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      removeClippedSubviews={false}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingHorizontal: (sliderWidth - itemWidth) / 2 }}
      {...scrollProps}
      ref={row}
      style={[styles.row, SNAPPING_ROW, { width: sliderWidth }, containerCustomStyle]}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: HAS_NATIVE_DRIVER,
        listener: follow,
      })}
      onLayout={(event) => {
        setIsLaidOut(true);
        onLayout?.(event);
      }}
    >
      {slides.map((slide, index) => (
        <Animated.View
          key={slide.key}
          {...(index !== currentIndex && coveredLayerProps)}
          style={[
            SNAPPING_SLIDE,
            {
              width: itemWidth,
              opacity: awayFrom(index, inactiveSlideOpacity),
              transform: [{ scale: awayFrom(index, inactiveSlideScale) }],
            },
          ]}
        >
          {(isLaidOut || index < initialNumToRender || index === currentIndex) && slide}
        </Animated.View>
      ))}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'center' } });
