import { ChipsButton } from 'app/components/chips/ChipsButton';
import { useInternetRequired } from 'app/components/connectivity/useInternetRequired';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { LibraryRoutes } from 'app/navigation/routes/library';
import { LibraryHomeAT } from 'app/screens/library/libraryTrackers';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { libraryFiltersSelector } from 'app/store/library/librarySelectors';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { ScrollView, StyleSheet, View } from 'react-native';

/** The library's bar, and a chip for each topic. Several may be on. */
export function LibraryFilters() {
  const dispatch = useAppDispatch();
  const { data: filters } = useAppSelector(libraryFiltersSelector);

  const toggle = useInternetRequired(
    (key: string, wasSelected?: boolean) => {
      const track = wasSelected ? LibraryHomeAT.removeFilter : LibraryHomeAT.addFilter;
      track({ taxonomyId: key });
      const changed = filters.map((filter) => (filter.key === key ? { ...filter, selected: !wasSelected } : filter));
      void dispatch(LibraryThunks.changeFilters(changed));
    },
    { retryWhenReachable: true },
  );

  const openSearch = () => NavigationService.navigate(LibraryRoutes.Search, {});

  return (
    <View style={styles.top}>
      <NavBar
        title={I18n.t('LIBRARY.NAV_TITLE')}
        useSafeArea={false}
        rightButtons={[<NavButton.Search key="search" size={24} hitSlop={25} onPress={openSearch} />]}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {filters.map(({ key, label, selected }) => (
          <ChipsButton key={key} text={label} isActive={Boolean(selected)} onPress={() => toggle(key, selected)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: unit(1), backgroundColor: Color.Primary },
  // The same height without chips, so that nothing moves when they arrive.
  chips: { height: unit(8), gap: unit(1), paddingTop: unit(1), paddingHorizontal: unit(2) },
});
