import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { EmptyStateResultList } from 'app/components/professional/EmptyStateResultList';
import { useTranslation } from 'app/config/translations/useTranslation';
import { HeaderSection } from 'app/screens/matchmaking/components/HeaderSection';
import { ScreenContainer } from 'app/screens/matchmaking/components/ScreenContainer';
import { TextLink } from 'app/screens/matchmaking/components/TextLink';
import { wideButton } from 'app/screens/matchmaking/components/wideButton';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { accountSearchIsBlockedSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MatchResultsEmptyState } from './MatchResultsEmptyState';
import { ProfessionalCard } from './ProfessionalCard';
import { useMatchResults } from './useMatchResults';

const testID = MatchmakingTestID.MatchResultsScreen;

export function MatchResultsScreen() {
  const results = useMatchResults();
  return (
    <ScreenContainer testID={testID} onPressGoBack={results.leave} onClose={results.leave}>
      <Content {...results} />
    </ScreenContainer>
  );
}

function Content({ professionals, hasFailed, retry, edit, loadMore, search }: ReturnType<typeof useMatchResults>) {
  const t = useTranslation('MATCHMAKING.MATCH_RESULTS');
  const { bottom } = useSafeAreaInsets();
  const { searchIsBlocked, searchBlockType } = useAppSelector(accountSearchIsBlockedSelector);
  if (searchIsBlocked)
    return <EmptyStateResultList searchBlockType={searchBlockType} from={FROM_TYPE.MatchmakingCard} />;
  if (hasFailed) return <ErrorState retry={retry} />;
  if (professionals.length === 0) return <MatchResultsEmptyState onPressButton={edit} />;

  const subtitle = (
    <View style={styles.subtitle}>
      <Text.Body2 style={styles.subtitleText}>{t('SUBTITLE')}</Text.Body2>
      <TextLink text={t('EDIT')} label={t('EDIT_LABEL')} icon="pencil" onPress={edit} testID={`${testID}-edit`} />
    </View>
  );

  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + unit(3) }}>
      <View style={styles.page}>
        <HeaderSection title={t('TITLE')} subtitle={subtitle} testID={`${testID}-header`} />
        {professionals.map((professional) => (
          <ProfessionalCard key={professional.id} professional={professional} from={FROM_TYPE.MatchmakingCard} />
        ))}
      </View>
      <View style={styles.footer}>
        <SecondaryButton {...wideButton} text={t('LOAD_MORE')} onPress={loadMore} testID={`${testID}-load-more`} />
        <TextLink text={t('GO_TO_SEARCH')} onPress={search} testID={`${testID}-search`} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: unit(1), paddingHorizontal: unit(3) },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: unit(2), marginVertical: -unit(1) },
  subtitleText: { flex: 1 },
  footer: { alignItems: 'center', gap: unit(1), marginTop: unit(1) },
});
