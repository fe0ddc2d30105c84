import { navBarHeight } from 'mobile-ui/nav-bar/navBarHeight';
import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import type { ICollapseProps } from './ICollapseProps';

/** Phones and the browser both have this method; React Native's types leave it out. */
type Scroller = ScrollView & { getInnerViewRef?(): View | null };

// A little more than the bar, so that the section rests just below it.
const NAV_BAR_CLEARANCE = 1.2;

export function useScrollRequest({ scrollRef, scrollToTop, disableAccording }: ICollapseProps) {
  const sectionRef = useRef<View>(null);
  const lastHeight = useRef(0);

  function onBodyLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    const hasChanged = height !== lastHeight.current;
    lastHeight.current = height;
    if (!hasChanged || height === 0 || disableAccording || !scrollToTop) return;

    // Measured against the content: in the browser an offset from the frame changes as it scrolls.
    const scroller: Scroller | null | undefined = scrollRef?.current;
    const content = scroller?.getInnerViewRef?.();
    if (!content) return scrollToTop(height);
    sectionRef.current?.measureLayout(content, (_x, y) => scrollToTop(y - NAV_BAR_CLEARANCE * navBarHeight.current));
  }

  return { sectionRef, onBodyLayout };
}
