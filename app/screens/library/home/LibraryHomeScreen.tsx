import { AccordionBackground } from 'app/components/collapse/AccordionBackground';
import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { useMiniPlayerVisibilityAutoToggle } from 'app/components/content/useMiniPlayerVisibilityAutoToggle';
import { ErrorModal } from 'app/components/legacy/ErrorModal';
import { type IPerformanceMeasureProps, withPerformanceMeasure } from 'app/config/performance/withPerformanceMeasure';
import { NotLoaded } from 'app/screens/library/NotLoaded';
import { useLoadErrorDialog } from 'app/screens/library/useLoadErrorDialog';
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
  const dialog = useLoadErrorDialog(error, load);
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
          ListEmptyComponent={
            showsSkeleton ? <Skeleton /> : isMissing && !dialog.visible ? <NotLoaded onRetry={load} /> : null
          }
          initialNumToRender={3}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom }]}
        />
      </View>
      <ErrorModal {...dialog} />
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
