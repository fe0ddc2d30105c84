import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { EmptyStateResultList } from 'app/components/professional/EmptyStateResultList';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { useSearchProfessionalCardABTest } from 'app/components/search-card-experiment/useSearchProfessionalCardABTest';
import { I18n } from 'app/config/translations/I18n';
import { Card } from 'app/screens/search/cards/Card';
import { DeprecatedCard } from 'app/screens/search/cards/DeprecatedCard';
import { useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { unit } from 'mobile-ui/grid/unit';
import { FailureNotice } from 'mobile-ui/list/FailureNotice';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import { RecyclingList } from 'mobile-ui/list/RecyclingList';
import { StyleSheet, View } from 'react-native';
import { ResultsHeader } from './ResultsHeader';

const VIEWABILITY = { viewAreaCoveragePercentThreshold: 50 };

export function SearchResultList() {
  const search = useSearchProfessional();
  const { data, state, filters, trackerParams, toggleBookmark, isLoadingBookmark, setPartialState } = search;
  const ResultCard = useSearchProfessionalCardABTest().isExpVariantAEnabled ? Card : DeprecatedCard;
  const changeDates = ({ start }: AvailabilitySlot) => setPartialState({ date: start });

  if (search.hasFailed && data.length === 0 && !search.searchIsBlocked) {
    return <ErrorState message={I18n.t('SEARCH.FAILED.MESSAGE')} retry={search.refresh} />;
  }
  return (
    <View style={styles.frame} testID={SearchResultScreenTestIDs.SearchResultListContainer}>
      <RecyclingList
        data={data}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        renderItem={({ item, index }) => (
          <ResultCard
            data={item}
            date={state.date}
            searchPosition={index}
            trackerParams={trackerParams}
            selectedSubscriptionId={filters.subscriptionId ?? undefined}
            changeDates={changeDates}
            toggleBookmark={toggleBookmark}
            isLoadingBookmark={isLoadingBookmark}
          />
        )}
        ListHeaderComponent={search.searchIsBlocked ? null : ResultsHeader}
        ListFooterComponent={ListEnd}
        // After a failure the next page waits for a press, or the list would ask again and again.
        onEndReached={search.hasFailed ? undefined : search.loadMore}
        onEndReachedThreshold={0.3}
        onViewableItemsChanged={search.onViewableItemsChanged}
        viewabilityConfig={VIEWABILITY}
        refreshControl={<PullToRefresh refreshing={search.isRefreshing} onRefresh={search.refresh} />}
        testID={SearchResultScreenTestIDs.SearchResultList}
      />
    </View>
  );
}

/** What follows the cards, or stands in their place. */
function ListEnd() {
  const { data, isLoading, isLoadingSearchIsBlocked, searchBlockType, hasFailed, loadMore } = useSearchProfessional();
  if (isLoading || isLoadingSearchIsBlocked) {
    return (
      <View style={styles.spinner}>
        <LoadingSpinner size={unit(5)} />
      </View>
    );
  }
  if (data.length === 0) return <EmptyStateResultList searchBlockType={searchBlockType} />;
  return hasFailed ? <FailureNotice message={I18n.t('SEARCH.FAILED.MORE')} onRetry={loadMore} /> : null;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  spinner: { alignItems: 'center', paddingTop: unit(5), paddingBottom: unit(8) },
});
