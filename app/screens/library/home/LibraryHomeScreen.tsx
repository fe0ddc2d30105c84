import { AccordionBackground } from 'app/components/collapse/AccordionBackground';
import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { useMiniPlayerVisibilityAutoToggle } from 'app/components/content/useMiniPlayerVisibilityAutoToggle';
import { type IPerformanceMeasureProps, withPerformanceMeasure } from 'app/config/performance/withPerformanceMeasure';
import { LoadErrorModal } from 'app/screens/library/LoadErrorModal';
import { NotLoaded } from 'app/screens/library/NotLoaded';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LibraryFilters } from './LibraryFilters';
import { LibraryHomeLoading } from './LibraryHomeLoading';
import { Section } from './Section';
import { useLibraryHome } from './useLibraryHome';

function LibraryHome(measures: IPerformanceMeasureProps) {
  useMiniPlayerVisibilityAutoToggle();
  const { sections, showsSkeleton, isMissing, error, load } = useLibraryHome(measures);
  const insets = useSafeAreaInsets();
  const paddingBottom = useMiniPlayerRoom() + insets.bottom + unit(2);

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <View style={styles.page}>
        <AccordionBackground />
        <FlatList
          data={showsSkeleton ? [] : sections}
          keyExtractor={({ title }, index) => `section-${index}-${title}`}
          renderItem={({ item }) => <Section section={item} />}
          ListHeaderComponent={LibraryFilters}
          ListEmptyComponent={showsSkeleton ? <Skeleton /> : isMissing ? <NotLoaded onRetry={load} /> : null}
          initialNumToRender={3}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom }]}
        />
      </View>
      <LoadErrorModal error={error} onTryAgain={load} />
    </View>
  );
}

export const LibraryHomeScreen = withPerformanceMeasure(LibraryHome, 'LIBRARY_HOME');

function Skeleton() {
  return (
    <>
      <LibraryHomeLoading />
      <LibraryHomeLoading />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Primary },
  page: { flex: 1, backgroundColor: Color.White },
  list: { flexGrow: 1, backgroundColor: Color.White },
});
