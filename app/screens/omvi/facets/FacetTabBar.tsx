import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { generateTabBarInterpolate, TAB_BAR_MARGIN_RIGHT } from 'mobile-ui/tab-view/generateTabBarInterpolate';
import type { ITabsProps } from 'mobile-ui/tab-view/TabView';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OmviTestIDs } from '../OmviTestIDs';

/** A strip of titles that scrolls the chosen one to its left edge. */
export function FacetTabBar({ routes, index, onIndexChange }: ITabsProps) {
  const strip = useRef<ScrollView>(null);
  const isMotionReduced = useReducedMotion();
  const [widths, setWidths] = useState(() => routes.map(() => 0));
  const { outputRange, width, paddingRight } = generateTabBarInterpolate([...routes.keys()], widths);
  const offset = outputRange[index] ?? 0;

  // Scrolls again when the row's width changes: the strip can scroll no further than the row has been measured.
  useEffect(() => {
    if (width > 0) strip.current?.scrollTo({ x: offset, animated: !isMotionReduced });
  }, [offset, width, isMotionReduced]);

  const measure = (place: number, measured: number) =>
    setWidths((known) => known.map((old, other) => (other === place ? measured : old)));

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      testID={OmviTestIDs.TabBar}
    >
      <View role="tablist" style={[styles.row, { paddingRight: Math.max(0, paddingRight) }]}>
        {routes.map(({ key, title }, place) => (
          <View
            key={key}
            style={styles.tab}
            onLayout={({ nativeEvent }) => measure(place, nativeEvent.layout.width)}
            testID={OmviTestIDs.TabBarButton}
          >
            <Touchable
              role="tab"
              aria-selected={place === index}
              accessibilityLabel={title}
              hitSlop={unit(1)}
              onPress={() => onIndexChange(place)}
              testID={`${OmviTestIDs.TabBarButton}-${key}`}
            >
              <Text.Headline4
                weight="700"
                color={place === index ? Color.Text.DarkGray : Color.Text.SoftGray}
                style={styles.label}
              >
                {title}
              </Text.Headline4>
            </Touchable>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: unit(2.5) },
  row: { flexDirection: 'row' },
  tab: { paddingRight: TAB_BAR_MARGIN_RIGHT },
  label: { minWidth: 70, paddingVertical: unit(1) },
});
