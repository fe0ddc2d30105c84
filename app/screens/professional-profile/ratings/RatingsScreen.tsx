import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { os } from 'app/platform/os';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import { firstWordOf } from 'app/utils/firstWordOf';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { BORDER_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { FlatList, StyleSheet, View } from 'react-native';
import { Waiting } from '../blocks/Waiting';
import { Rating } from './Rating';
import { useRatings } from './useRatings';

/** Every comment that the profile has loaded. */
export function RatingsScreen() {
  const t = useTranslation('PROFESSIONAL.RATINGS');
  const name = useAppSelector((state) => professionalResourceSelector(state).data?.displayName);
  const { data: ratings, isLoading, hasFailed, retry } = useRatings();

  return (
    <ContentWrapper
      renderTopComponent={
        <NavBar
          title={t('NAV_TITLE', { professionalName: firstWordOf(name) })}
          showShadow
          // Only on iOS does a modal screen begin below the status bar.
          useSafeArea={os.name !== 'ios'}
          onPressGoBack={() => NavigationService.goBack()}
        />
      }
      isLoading={isLoading || (!ratings && !hasFailed)}
      loadingComponent={<Waiting />}
      error={hasFailed}
      messageError={t('LOAD_FAILED')}
      retry={retry}
      edges={['bottom']}
      testID="RatingsScreen"
    >
      <View style={styles.band} />
      <FlatList
        data={ratings}
        keyExtractor={(_rating, index) => `RATINGS_SCREEN_RATING_${index}`}
        renderItem={({ item, index }) => <Rating rating={item} style={index ? styles.row : styles.firstRow} />}
        contentContainerStyle={styles.list}
      />
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: unit(15), backgroundColor: Color.Primary },
  list: { paddingBottom: unit(5) },
  firstRow: { borderTopLeftRadius: unit(1), borderTopRightRadius: unit(1) },
  row: { borderTopWidth: 1, borderColor: BORDER_COLOR },
});
