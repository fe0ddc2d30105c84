import { CloseButton } from 'app/components/content/CloseButton';
import { ProfessionalRecommendationsFrame } from 'app/components/content/recommendations/ProfessionalRecommendationsFrame';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { useRequest } from 'app/components/requests/useRequest';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { ProfessionalService } from 'app/services/professionals/ProfessionalService';
import { COLOR_SWATCH_4, WHITE } from 'mobile-ui/legacy/legacyPalette';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** The professionals whom the service suggests after the talk with the bot. */
export function ProfessionalRecommendationsScreen() {
  const { data, isLoading, error, reload } = useRequest(
    (signal) => ProfessionalService.getRecommendations(signal),
    [],
    {
      scope: 'ProfessionalRecommendationsScreen',
    },
  );

  return (
    <View style={styles.screen}>
      {isLoading && (
        <ActivityIndicator size="large" color={COLOR_SWATCH_4.GRADIENT[1]} aria-label={I18n.t('UTILS.LOADING')} />
      )}
      {error ? <ErrorState retry={reload} /> : null}
      {data && <ProfessionalRecommendationsFrame professionals={data.professionals} />}
      <CloseButton onPress={() => NavigationService.popToTop()} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center', backgroundColor: WHITE } });
