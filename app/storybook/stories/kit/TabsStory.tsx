/*
 * Shows two long lists in swipeable tabs under a header that slides away on scrolling. The
 * collapsing-header hook links the parts: the lists get their scroll props from it, and the header
 * takes its shift and opacity from it. The header lies over the lists, so they leave room for it
 * at the top.
 */
import { useCollapsingHeader } from 'mobile-ui/collapsing-header/useCollapsingHeader';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { TabView } from 'mobile-ui/tab-view/TabView';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

const ROUTES = [
  { key: 'audios', title: 'Áudios', rowTitle: 'Áudio' },
  { key: 'articles', title: 'Artigos', rowTitle: 'Artigo' },
];
/**
 * Gives the numbers 1 to 30, enough rows to scroll.
 */
const ROWS = Array.from({ length: 30 }, (_, place) => place + 1);
const BAR_HEIGHT = unit(6);

export function TabsStory() {
  const [index, setIndex] = useState(0);
  const header = useCollapsingHeader(ROUTES.length, index, unit(12));

  function show(place: number) {
    // Runs before the index changes, just as onSwipeStart calls it when a swipe begins, so the
    // lists are brought into line before the other one comes into view.
    header.syncLists();
    setIndex(place);
  }

  // The measured heading does not include the tab bar, so BAR_HEIGHT is added to the padding, and
  // the bar's style must keep that same height. indexOf compares by identity: a copied route would
  // give -1 instead of its list's place.
  return (
    <View style={styles.frame}>
      <TabView
        routes={ROUTES}
        index={index}
        onIndexChange={setIndex}
        onSwipeStart={header.syncLists}
        renderScene={(route) => (
          <Animated.FlatList
            {...header.listProps(ROUTES.indexOf(route))}
            data={ROWS}
            contentContainerStyle={{ paddingTop: header.height + BAR_HEIGHT }}
            renderItem={({ item }) => <Text.Body1 style={styles.row}>{`${route.rowTitle} ${item}`}</Text.Body1>}
          />
        )}
      />
      <Animated.View style={[styles.header, { transform: [{ translateY: header.translateY }] }]}>
        <Animated.View style={[styles.heading, { opacity: header.opacity }]} onLayout={header.onLayout}>
          <Text.Subtitle3>Scroll, and this header slides away</Text.Subtitle3>
        </Animated.View>
        <View role="tablist" style={styles.bar}>
          {ROUTES.map(({ key, title }, place) => (
            <Touchable
              key={key}
              role="tab"
              aria-selected={place === index}
              style={[styles.tab, place === index && styles.shownTab]}
              onPress={() => show(place)}
            >
              <Text.Subhead>{title}</Text.Subhead>
            </Touchable>
          ))}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Color.Majorelle[100] },
  heading: { padding: unit(4), alignItems: 'center' },
  bar: { height: BAR_HEIGHT, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shownTab: { borderBottomWidth: 2, borderColor: Color.Primary },
  row: { padding: unit(2) },
});
