import hourglass from 'app/assets/images/hourglass-not-done.svg';
import { GenericInfoContainer } from 'app/components/generic-info/GenericInfoContainer';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GuidedJourneyPreparingATs } from './guidedJourneyTrackers';
import { InfoPage } from './InfoPage';

interface IPreparingJourneyScreenProps {
  journeyID?: string;
  testID?: string;
}

/** Says that the care team is still putting the journey together. */
export function PreparingJourneyScreen({
  journeyID = 'journeyID',
  testID = 'PreparingJourneyScreen',
}: IPreparingJourneyScreenProps) {
  const t = useTranslation('GUIDED_JOURNEY_PREPARING_JOURNEY_SCREEN');

  useEffect(() => {
    GuidedJourneyPreparingATs.GuidedJourneyPreparingJourney({ journeyID });
  }, [journeyID]);

  return (
    <InfoPage fadeInMs={350} testID={testID}>
      <GenericInfoContainer
        header={{ icon: hourglass, title: t('TITLE'), description: t('SUBTITLE') }}
        button={{ label: t('CTA_BUTTON_TEXT'), onPress: NavigationService.goBack }}
        containerStyle={styles.spread}
      />
    </InfoPage>
  );
}

const styles = StyleSheet.create({ spread: { justifyContent: 'space-between' } });
