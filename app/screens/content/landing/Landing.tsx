import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { useMiniPlayerVisibilityAutoToggle } from 'app/components/content/useMiniPlayerVisibilityAutoToggle';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { throttle } from 'app/utils/throttle';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { Color } from 'mobile-ui/colors/Color';
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, type NativeScrollEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { ContentContext, defaultImageHeight } from './ContentContext';
import { LandingBackground } from './LandingBackground';
import { LandingNavbar } from './LandingNavbar';

interface ILandingProps {
  content: LibraryContent;
  /** Runs when the back button is pressed, before the screen leaves. */
  onGoBack?: () => void;
  scrollRef?: Ref<ScrollView>;
  /** Floats over the foot of the page. */
  footer?: ReactNode;
  /** The header and the body, which scroll over the cover. */
  children: ReactNode;
}

const SCROLL_POSITION_MS = 300;

/** The page of a content or a journey: cover, bar and scroll view. */
export function Landing({ content, onGoBack, scrollRef, footer, children }: ILandingProps) {
  useMiniPlayerVisibilityAutoToggle();
  const marginBottom = useMiniPlayerRoom();
  const [blockHeight, setBlockHeight] = useState(defaultImageHeight);
  const [scrollPosition, setScrollPosition] = useState(0);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() => {
    const follow = throttle(setScrollPosition, SCROLL_POSITION_MS);
    return Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: HAS_NATIVE_DRIVER,
      listener: ({ nativeEvent }) => follow(nativeEvent.contentOffset.y),
    });
  });

  return (
    <ContentContext value={{ content, scrollY, scrollPosition, blockHeight, setBlockHeight }}>
      <View style={styles.screen}>
        <View style={[styles.page, { marginBottom }]}>
          <LandingNavbar onGoBack={onGoBack} />
          <LandingBackground />
          <Animated.ScrollView
            ref={scrollRef}
            contentContainerStyle={styles.scrolled}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
          >
            {children}
          </Animated.ScrollView>
          {footer}
        </View>
      </View>
    </ContentContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  page: { flex: 1, overflow: 'hidden' },
  scrolled: { flexGrow: 1 },
});
