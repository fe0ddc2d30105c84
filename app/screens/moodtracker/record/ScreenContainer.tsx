import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { FadeOutNavBar } from 'mobile-ui/nav-bar/FadeOutNavBar';
import type { INavBarProps } from 'mobile-ui/nav-bar/INavBarProps';
import { navBarHeight } from 'mobile-ui/nav-bar/navBarHeight';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface IScreenContainerProps extends Pick<INavBarProps, 'onGoBack' | 'title' | 'titleComponent' | 'rightButtons'> {
  /** Shown as the large title when there is no `title`. */
  fadeOutComponent?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const WIDE_WINDOW = 750;
const GRADIENT = { from: Color.Primary, to: Color.Primary, end: Color.withOpacity(0, 'Primary') };

/** The purple frame of the flow's steps. Its large title gives way to a compact bar as the content scrolls. */
export function ScreenContainer({ contentContainerStyle, children, ...bar }: IScreenContainerProps) {
  const { width } = useScreenDimensions();
  const [scrollY] = useState(() => new Animated.Value(0));
  const [{ height: headerHeight = unit(7) }, onHeaderLayout] = useOnLayout();
  const fadesUntil =
    width <= WIDE_WINDOW ? Math.min(navBarHeight.current, 10) : Math.min(navBarHeight.current / 1.5, 100);

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <View style={styles.header} onLayout={onHeaderLayout}>
        <FadeOutNavBar
          {...bar}
          elementsColor={Color.White}
          background={GRADIENT}
          animation={{ value: scrollY, to: fadesUntil }}
        />
      </View>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={[{ paddingTop: headerHeight + unit(4) }, contentContainerStyle]}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: HAS_NATIVE_DRIVER,
        })}
      >
        {children}
      </Animated.ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Primary },
  header: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1 },
});
