import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import type { NR1Routes } from 'app/navigation/routes/surveys';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { Button } from 'mobile-ui/corvel/Button';
import { Text } from 'mobile-ui/corvel/Text';
import { useColors } from 'mobile-ui/corvel/useColors';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NR1SurveyATs } from './NR1SurveyATs';

/** Thanks for the answers, and invites to a session. */
export function NR1ResultScreen() {
  const t = useTranslation('NR1');
  const dispatch = useAppDispatch();
  const { title } = useRouteParams<typeof NR1Routes.Result>();
  const [background] = useColors('brand.500');

  useEffect(() => {
    NR1SurveyATs.seenResult();
    dispatch(DashboardThunks.load(true));
  }, [dispatch]);

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={title || t('FORM.TITLE')} themeColor="light" showShadow={false} />}
      edges={['bottom']}
      backgroundColor={background}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" color="brand.100" fontSize="2xl" fontWeight="bold">
          {t('RESULT.TITLE')}
        </Text>
        <Text color="brand.100">{t('RESULT.SUBTITLE')}</Text>
        <Text color="brand.100">{t('RESULT.THANKS_TEXT')}</Text>
        <Button size="lg" inverted text={t('RESULT.BUTTON')} style={styles.button} onPress={openSearch} />
      </ScrollView>
    </ContentWrapper>
  );
}

function openSearch(): void {
  NR1SurveyATs.scheduleAppointment();
  const params = { from: FROM_TYPE.Nr1Result };
  NavigationService.navigateNested(SearchProfessionalsRoutes.Root, SearchProfessionalsRoutes.Search, params);
}

const styles = StyleSheet.create({
  content: { flexGrow: 0.5, justifyContent: 'center', gap: unit(2), padding: unit(3) },
  button: { width: '100%', marginTop: unit(2) },
});
