import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useBackKey } from 'app/hooks/useBackKey';
import { NavigationService } from 'app/navigation/NavigationService';
import { OmviJourneyTabRoutes } from 'app/navigation/routes/my-journeys';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { myJourneysWithDimensionsNormalizeSelector } from 'app/store/journeys/journeySelectors';
import { useCollapsingHeader } from 'mobile-ui/collapsing-header/useCollapsingHeader';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { TabView } from 'mobile-ui/tab-view/TabView';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChartProgressJourney } from './ChartProgressJourney';
import { MyJourneysContentScreen } from './contents/MyJourneysContentScreen';
import { useActionTrackerJourney } from './hooks/useActionTrackerJourney';
import { OMVI_BUTTON_ROOM, OmviButton } from './OmviButton';
import { isJourneyCompleted } from './rules/journeyStatus';
import { MyJourneysSessionScreen } from './sessions/MyJourneysSessionScreen';
import { TOP_BAR_HEIGHT, TopBar } from './TopBar';

interface IOmviJourneyTabsProps {
  refreshing: boolean;
  isUpToDate: boolean;
  reloadJourney: () => void;
}

const CONTENTS = 0;
const SESSIONS = 1;
const EXPECTED_CHART_HEIGHT = 118;

/** The contents and the sessions, under a chart that slides away as either scrolls. */
export function OmviJourneyTabs({ refreshing, isUpToDate, reloadJourney }: IOmviJourneyTabsProps) {
  const t = useTranslation('MY_JOURNEYS.TAB_BAR');
  const routes = [
    { key: OmviJourneyTabRoutes.Content, title: t('CONTENT') },
    { key: OmviJourneyTabRoutes.Session, title: t('SESSION') },
  ];
  const [index, setIndex] = useState(CONTENTS);
  const header = useCollapsingHeader(routes.length, index, EXPECTED_CHART_HEIGHT);
  const { journey, dimensions } = useAppSelector(myJourneysWithDimensionsNormalizeSelector);
  const isCompleted = isJourneyCompleted(journey, dimensions);
  const screenHeight = useScreenDimensions().height;
  const bottom = useSafeAreaInsets().bottom + useMiniPlayerRoom();
  const top = header.height + TOP_BAR_HEIGHT;

  useActionTrackerJourney(index === SESSIONS ? 'session' : 'content', isUpToDate);
  useBackKey(() => {
    if (index === SESSIONS) NavigationService.popToTop();
    else NavigationService.goBack();
    return true;
  });

  function showTab(next: number) {
    header.syncLists();
    setIndex(next);
  }

  const listProps = (tab: number) => ({
    ...header.listProps(tab),
    refreshControl: <PullToRefresh refreshing={refreshing} onRefresh={reloadJourney} progressViewOffset={top} />,
    scrollIndicatorInsets: { top },
    contentContainerStyle: {
      // Even a short list can then scroll far enough to hide the chart.
      minHeight: screenHeight + header.height,
      paddingTop: top + unit(2),
      paddingBottom: bottom + unit(2) + (isCompleted ? OMVI_BUTTON_ROOM : 0),
    },
  });

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.header, { transform: [{ translateY: header.translateY }] }]}>
        <View onLayout={header.onLayout} style={styles.chart}>
          <Animated.View style={{ opacity: header.opacity }}>
            <ChartProgressJourney />
          </Animated.View>
        </View>
        <TopBar routes={routes} index={index} onIndexChange={showTab} />
      </Animated.View>
      <View style={styles.pages}>
        <TabView
          routes={routes}
          index={index}
          onIndexChange={showTab}
          onSwipeStart={header.syncLists}
          renderScene={({ key }) =>
            key === OmviJourneyTabRoutes.Content ? (
              <MyJourneysContentScreen
                listProps={listProps(CONTENTS)}
                isUpToDate={isUpToDate}
                reloadJourney={reloadJourney}
              />
            ) : (
              <MyJourneysSessionScreen listProps={listProps(SESSIONS)} reloadJourney={reloadJourney} />
            )
          }
        />
        <LoadingOverlay hidden={!refreshing} />
      </View>
      {isCompleted && <OmviButton bottom={bottom} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, pointerEvents: 'box-none' },
  // A drag that begins on the chart moves the list beneath it.
  chart: { backgroundColor: Color.Primary, pointerEvents: 'none' },
  pages: { flex: 1, zIndex: 1 },
});
