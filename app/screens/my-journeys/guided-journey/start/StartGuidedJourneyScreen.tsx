import { GenericInfoContainer } from 'app/components/generic-info/GenericInfoContainer';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import rocketImage from '../assets/rocketImage.svg';
import { InfoPage } from '../InfoPage';
import { SparkCalendarHeader } from './SparkCalendarHeader';
import { useStartJourney } from './useStartJourney';

const GREY_TEXT = { color: Color.Text.SlateGray };

/** Presents a guided journey in two stages, what it offers and how it goes, and then starts it. */
export function StartGuidedJourneyScreen({ testID = 'StartGuidedJourneyScreen' }: { testID?: string }) {
  const { journeyId } = useRouteParams<typeof MyJourneysRoutes.StartGuidedJourney>();
  return <Stages key={journeyId} testID={testID} />;
}

function Stages({ testID }: { testID: string }) {
  const t = useTranslation('GUIDED_JOURNEY_START_JOURNEY_SCREEN');
  const { description, features, loading, featureError, startJourneyError, retry, startJourney } = useStartJourney();
  const [stage, setStage] = useState<'offer' | 'leavingOffer' | 'start'>('offer');
  const opacity = useTransitionTo(stage === 'leavingOffer' ? 0 : 1, {
    duration: 500,
    easing: Easing.linear,
    onEnd: (reached) => reached === 0 && setStage('start'),
  });

  return (
    <InfoPage
      fadeInMs={250}
      isLoading={loading}
      error={featureError || startJourneyError}
      retry={retry}
      testID={testID}
    >
      <Animated.View style={{ opacity }}>
        {stage === 'start' ? (
          <GenericInfoContainer
            header={{
              customComponent: <SparkCalendarHeader />,
              description: t('SECOND_STAGE.SUBTITLE'),
              descriptionTextStyle: styles.subtitle,
            }}
            feature={{
              items: [
                { title: t('SECOND_STAGE.CARD.TITLE'), text: t('SECOND_STAGE.CARD.SUBTITLE'), textStyle: GREY_TEXT },
              ],
            }}
            button={{ label: t('SECOND_STAGE.START_JOURNEY_BUTTON'), onPress: () => startJourney() }}
          />
        ) : (
          <GenericInfoContainer
            header={{ icon: rocketImage, title: t('FIRST_STAGE.TITLE'), description }}
            feature={features && { items: features }}
            button={{ label: t('FIRST_STAGE.START_JOURNEY_BUTTON'), onPress: () => setStage('leavingOffer') }}
          />
        )}
      </Animated.View>
    </InfoPage>
  );
}

const styles = StyleSheet.create({ subtitle: { marginTop: unit(3) } });
