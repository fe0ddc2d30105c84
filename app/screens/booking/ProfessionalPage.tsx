import type { useShownProfessional } from 'app/components/booking/useShownProfessional';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import {
  FIXED_PROFESSIONAL_HEADER_SIZE,
  FixedProfessionalHeaderSegment,
  FlexibleProfessionalHeaderSegment,
} from 'app/components/professional/ProfessionalHeader';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { LinearGradient } from 'expo-linear-gradient';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { STATUS_BAR_HEIGHT } from 'mobile-ui/legacy/deviceValues';
import { COLOR_SWATCH_1 } from 'mobile-ui/legacy/legacyPalette';
import { BackIcon } from 'mobile-ui/nav-bar/BackIcon';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, type Ref, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';

interface IProfessionalPageProps {
  shown: ReturnType<typeof useShownProfessional>;
  /** The height of the bar that stays at the top, including the status bar. */
  barHeight: number;
  /** Shown under the name, also while the professional loads. */
  notice?: ReactNode;
  /** Drawn only once the professional is there. */
  children: ReactNode;
  /** Gets whether the picture has scrolled away. */
  onScrolledChange?: (isScrolled: boolean) => void;
  ref?: Ref<ScrollView>;
}

const [DEEP, PALE] = COLOR_SWATCH_1.GRADIENT;
const GRADIENT = { colors: [PALE, DEEP], start: { x: 0, y: 0 }, end: { x: 1, y: 0 } } as const;

/** A page under a professional's picture, which scrolls away and leaves their name in the bar. */
export function ProfessionalPage({
  shown: { professional, error, retry },
  barHeight,
  notice,
  children,
  onScrolledChange,
  ref,
}: IProfessionalPageProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: HAS_NATIVE_DRIVER,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onScrolledChange?.(nativeEvent.contentOffset.y > FIXED_PROFESSIONAL_HEADER_SIZE),
  });
  const barOpacity = offset.interpolate({
    inputRange: [0, FIXED_PROFESSIONAL_HEADER_SIZE / 2],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Animated.ScrollView
        ref={ref}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
      >
        <LinearGradient {...GRADIENT} style={[styles.header, { height: barHeight + FIXED_PROFESSIONAL_HEADER_SIZE }]}>
          <FixedProfessionalHeaderSegment professional={professional} />
        </LinearGradient>
        {professional && <FlexibleProfessionalHeaderSegment professional={professional} />}
        {notice}
        {professional && children}
        {!professional &&
          (error ? (
            <ErrorState retry={retry} />
          ) : (
            <ActivityIndicator size="large" color={Color.Primary} style={styles.waiting} />
          ))}
      </Animated.ScrollView>

      <View style={[styles.bar, { height: barHeight }]}>
        <Animated.View aria-hidden style={[styles.barGround, { opacity: barOpacity }]}>
          <LinearGradient {...GRADIENT} style={styles.barTitle}>
            <Text.Body1 size={17.5} weight="500" align="center" color={Color.White} numberOfLines={1}>
              {professional?.displayName}
            </Text.Body1>
          </LinearGradient>
        </Animated.View>
        <Touchable
          accessibilityLabel={I18n.t('UTILS.BACK')}
          borderless
          style={styles.back}
          onPress={() => NavigationService.goBack()}
        >
          <BackIcon color={Color.White} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.White },
  content: { paddingBottom: unit(12) },
  header: { justifyContent: 'flex-end', overflow: 'hidden' },
  waiting: { marginTop: unit(5) },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    paddingTop: STATUS_BAR_HEIGHT,
    pointerEvents: 'box-none',
  },
  barGround: { position: 'absolute', inset: 0, backgroundColor: Color.White },
  barTitle: { flex: 1, justifyContent: 'center', paddingTop: STATUS_BAR_HEIGHT, paddingHorizontal: unit(8) },
  back: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginLeft: unit(1.5),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
