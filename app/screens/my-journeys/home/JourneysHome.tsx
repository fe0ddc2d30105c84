import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { JourneyBuildingProcessCard } from 'app/components/widgets/building/JourneyBuildingProcessCard';
import { WidgetErrorBoundary } from 'app/components/widgets/frame/WidgetErrorBoundary';
import { JourneysCardAdapter } from 'app/components/widgets/journey-cards/JourneysCardAdapter';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { JourneysEmptyState } from './JourneysEmptyState';
import { useJourneyHomeViewModel } from './useJourneyHomeViewModel';

const TEST_ID = 'JourneysHome';

/** The person's journeys, under the card of the one that is still being built. */
export function JourneysHome() {
  const t = useTranslation('MY_JOURNEYS');
  const { building, cards, isLoading, isRefreshing, hasFailed, reload, refresh } = useJourneyHomeViewModel();
  const miniPlayerRoom = useMiniPlayerRoom();

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={t('JOURNEYS')} themeColor="dark" showShadow={false} />}
      isLoading={isLoading}
      error={hasFailed}
      retry={reload}
      edges={['bottom', 'left', 'right']}
      backgroundColor={Color.Background[200]}
      disableStatusBar
      testID={TEST_ID}
    >
      <ScrollView
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={[styles.content, { paddingBottom: unit(2) + miniPlayerRoom }]}
      >
        {building && (
          <WidgetErrorBoundary kind="building-journey" record={building}>
            <JourneyBuildingProcessCard
              data={building}
              loading={isRefreshing}
              contextFrom={FROM_TYPE.MyJourneyScreeningTimelineCard}
              testID={`${TEST_ID}-journey-building`}
            />
          </WidgetErrorBoundary>
        )}
        {building && cards.length > 0 && (
          <View style={styles.heading} testID={`${TEST_ID}-section-header-container`}>
            <Text.Subtitle1 role="heading" testID="text-journeys-header">
              {t('JOURNEYS_HOME.RECOMMENDED_JOURNEYS')}
            </Text.Subtitle1>
          </View>
        )}
        {cards.map((card) => (
          <WidgetErrorBoundary key={`${card.journeyId}-${card.topic}`} kind="journey" record={card}>
            <JourneysCardAdapter {...card} testID={`${TEST_ID}-journey-${card.journeyId}`} />
          </WidgetErrorBoundary>
        ))}
        {!building && cards.length === 0 && <JourneysEmptyState />}
      </ScrollView>
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: unit(2), padding: unit(2) },
  heading: { marginTop: unit(1) },
});
