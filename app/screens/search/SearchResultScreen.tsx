import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { InsiderTracker } from 'app/analytics/engagement/InsiderTracker';
import { FullScreenLumoActivityIndicator } from 'app/components/legacy/FullScreenLumoActivityIndicator';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { useSearchProfessionalCardABTest } from 'app/components/search-card-experiment/useSearchProfessionalCardABTest';
import { I18n } from 'app/config/translations/I18n';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import type { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { useOnReturn } from 'app/navigation/useOnReturn';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBox } from './box/SearchBox';
import { SearchButton } from './box/SearchButton';
import { SearchProfessionalsCalendar } from './days/SearchProfessionalsCalendar';
import { FilterModal } from './filter/FilterModal';
import { SearchProfessionalSort } from './results/SearchProfessionalSort';
import { SearchResultList } from './results/SearchResultList';
import { queryOfScreenParams } from './state/routeValues';
import { useSearchProfessional } from './state/SearchProfessionalProvider';

export function SearchResultScreen() {
  const params = useRouteParams<typeof SearchProfessionalsRoutes.Search>();
  const { screenTitle, searchIsBlocked, sortInProgress, setQuery, setTagId, refresh } = useSearchProfessional();
  const { experiment } = useSearchProfessionalCardABTest();

  const applyParams = useEffectEvent(() => {
    const query = queryOfScreenParams(params);
    if (query) setQuery(query);
  });
  useEffect(() => applyParams(), [params]);

  const onMount = useEffectEvent(() => {
    if (params.tagId) setTagId(params.tagId);
    EventsAnalytics.trackEvent('ab_test_search_rendered_2');
    experiment.start();
  });
  useEffect(() => onMount(), []);

  // The reason for which the search is blocked may have ended meanwhile.
  useOnReturn(() => searchIsBlocked && refresh());
  useAppFocusEffect(() => {
    if (searchIsBlocked) refresh();
    else InsiderTracker.visitSearchProfessionals();
  });

  return (
    <View style={styles.screen} testID={SearchResultScreenTestIDs.Container}>
      <NavBar
        showShadow
        showBackButton={false}
        title={params.title || screenTitle}
        rightButtons={searchIsBlocked ? [] : [<SearchButton key="search" />]}
      />
      <FilterBar />
      <SearchProfessionalsCalendar disabled={searchIsBlocked}>
        <SearchResultList />
        <SearchProfessionalSort />
      </SearchProfessionalsCalendar>
      <FilterModal />
      <SearchBox />
      <FullScreenLumoActivityIndicator isLoading={sortInProgress.state} />
    </View>
  );
}

function FilterBar() {
  const { numFilters, searchIsBlocked, filterModalVisibility } = useSearchProfessional();
  const unlessBlocked = (color: string) => (searchIsBlocked ? Color.Text.LightGray : color);
  return (
    <Touchable
      disabled={searchIsBlocked}
      onPress={filterModalVisibility.setVisible}
      style={styles.filterBar}
      testID={SearchResultScreenTestIDs.FilterModalButton}
    >
      <Icon name={IconName.LumoFilter} size={unit(2)} color={unlessBlocked(Color.Primary)} />
      <Text.Subhead
        color={unlessBlocked(numFilters > 0 ? Color.Primary : Color.Text.MediumGray)}
        testID="filter-button"
      >
        {I18n.t('SEARCH.FILTER') + (numFilters > 0 ? ` (${numFilters})` : '')}
      </Text.Subhead>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Background[200] },
  filterBar: {
    height: unit(5.5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(1),
    borderBottomWidth: 1,
    borderColor: Color.Grays[300],
    backgroundColor: Color.White,
  },
});
