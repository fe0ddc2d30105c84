import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { generateTabBarInterpolate } from 'mobile-ui/tab-view/generateTabBarInterpolate';
import type { ITabsProps } from 'mobile-ui/tab-view/TabView';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';

const SLIDE = { duration: 150, easing: Easing.linear };

/** How much of the tab before the chosen one stays in sight, to show that the row goes on. */
const PEEK = unit(4);

/** As many tabs as the server sends, each as wide as its title, in a row that scrolls to the chosen one. */
export function TabBar({ routes, index, onIndexChange }: ITabsProps) {
  const row = useRef<ScrollView>(null);
  const isMotionReduced = useReducedMotion();
  const [widthByKey, setWidthByKey] = useState<Record<string, number>>({});
  const widths = routes.map(({ key }) => widthByKey[key] ?? 0);
  const [offset = 0] = generateTabBarInterpolate([index], widths).outputRange;
  const translateX = useTransitionTo(offset, SLIDE);

  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(offset - PEEK, 0), animated: !isMotionReduced });
  }, [offset, isMotionReduced]);

  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.content}
    >
      <View role="tablist" style={styles.tabs}>
        {routes.map(({ key, title }, place) => (
          <Touchable
            key={key}
            role="tab"
            aria-selected={place === index}
            accessibilityLabel={title}
            onPress={() => onIndexChange(place)}
            onLayout={({ nativeEvent: { layout } }) => setWidthByKey((held) => ({ ...held, [key]: layout.width }))}
            style={styles.tab}
          >
            <Text.Body1 weight="600" color={place === index ? WidgetColors.Purple : Color.Text.SlateGray}>
              {title}
            </Text.Body1>
          </Touchable>
        ))}
        <Animated.View style={[styles.indicator, { width: widths[index], transform: [{ translateX }] }]} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, marginTop: unit(1) },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: unit(1) },
  tabs: { flexDirection: 'row', borderBottomWidth: 2, borderBottomColor: WidgetColors.Border },
  tab: { minWidth: 70, alignItems: 'center', padding: unit(1.5) },
  indicator: { position: 'absolute', left: 0, bottom: -2, height: 2, backgroundColor: WidgetColors.Purple },
});
