import { useOverrideTranslation } from 'app/config/translations/useOverrideTranslation';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { JourneyBuildingProcessStep } from 'app/services/journeys/CareJourney';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { countDoneSteps, stepProgress, steps } from './buildingSteps';

/** The server's own title for a step, in place of the app's. */
export type TitleOverrides = Partial<Record<JourneyBuildingProcessStep, string>>;

interface IHeaderProps {
  nextStep?: JourneyBuildingProcessStep;
  titleOverrides?: TitleOverrides | null;
  testID: string;
}

const GROWTH = { duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

export function JourneyBuildingProcessCardHeader({ nextStep, titleOverrides, testID }: IHeaderProps) {
  const t = useTranslation('MY_JOURNEYS.JOURNEY_BUILDING_CARD');
  const title = useOverrideTranslation(
    `MY_JOURNEYS.JOURNEY_BUILDING_CARD.STEPS.${nextStep ?? 'DONE'}.HEADER`,
    nextStep && titleOverrides?.[nextStep],
  );
  const fraction = useTransitionTo(stepProgress(nextStep), GROWTH);
  const width = fraction.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });

  return (
    <View style={styles.header} testID={testID}>
      <View style={styles.row}>
        <View style={styles.square}>
          <Icon name="plant" color={WidgetColors.Purple} testID={`${testID}-icon`} />
        </View>
        <Text.Body1 weight="600" role="heading" style={styles.title} testID={`${testID}-title`}>
          {title}
        </Text.Body1>
      </View>
      <View
        accessible
        role="progressbar"
        aria-label={t('PROGRESS', { done: countDoneSteps(nextStep), total: steps.length })}
        aria-valuemin={0}
        aria-valuemax={steps.length}
        aria-valuenow={countDoneSteps(nextStep)}
        style={styles.track}
        testID={`${testID}-progress-bar`}
      >
        <Animated.View style={[styles.fill, { width }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: unit(2), padding: unit(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(1.5) },
  square: {
    width: unit(5),
    height: unit(5),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1),
    backgroundColor: WidgetColors.Bubble,
  },
  title: { flex: 1 },
  track: { height: unit(1), borderRadius: unit(0.5), overflow: 'hidden', backgroundColor: WidgetColors.Border },
  fill: { height: '100%', borderRadius: unit(0.5), backgroundColor: WidgetColors.Purple },
});
