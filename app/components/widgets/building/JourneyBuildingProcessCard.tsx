import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { JourneyBuildingProcessCardFooter } from './JourneyBuildingProcessCardFooter';
import { JourneyBuildingProcessCardHeader, type TitleOverrides } from './JourneyBuildingProcessCardHeader';
import { JourneyBuildingProcessCardSteps } from './JourneyBuildingProcessCardSteps';
import type { JourneyBuildingProcessData } from './JourneyBuildingProcessDataFactory';

interface IJourneyBuildingProcessCardProps {
  data?: JourneyBuildingProcessData;
  loading?: boolean;
  titleOverrides?: TitleOverrides | null;
  /** Passed as `from` to the screen or link that the card opens. */
  contextFrom?: string;
  testID?: string;
}

/** The four steps before a coordinated-care journey starts, and the one action that moves the person on. */
export function JourneyBuildingProcessCard(props: IJourneyBuildingProcessCardProps) {
  const { data, loading, titleOverrides, contextFrom, testID = 'JourneyBuildingProcessCard' } = props;
  if (loading) {
    return (
      <View style={[styles.card, styles.loading]} testID={`${testID}-loading`}>
        <ActivityIndicator color={Color.Primary} aria-label={I18n.t('UTILS.LOADING')} />
      </View>
    );
  }
  if (!data) return null;

  const { nextStep, journey } = data;
  return (
    <View style={styles.card} testID={testID}>
      <JourneyBuildingProcessCardHeader
        nextStep={nextStep}
        titleOverrides={titleOverrides}
        testID={`${testID}-header`}
      />
      <JourneyBuildingProcessCardSteps nextStep={nextStep} journey={journey} testID={`${testID}-steps`} />
      <JourneyBuildingProcessCardFooter data={data} from={contextFrom} testID={`${testID}-footer`} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: unit(2), backgroundColor: Color.White },
  // About as high as the card, so that what lies under it stays in place.
  loading: { height: unit(42), justifyContent: 'center' },
});
