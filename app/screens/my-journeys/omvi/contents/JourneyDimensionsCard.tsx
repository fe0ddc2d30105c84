import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { ContentNavigation } from 'app/components/content/ContentNavigation';
import { ContentStepCard } from 'app/components/widgets/journey-content/ContentStepCard';
import { facetTitleOf } from 'app/components/widgets/journey-content/facetTitleOf';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { SurveysRoutes } from 'app/navigation/routes/surveys';
import seedling from 'app/screens/my-journeys/assets/seedling.svg';
import type { Identifier } from 'app/services/Identifier';
import { DimensionsLevel, type JourneyDimension } from 'app/services/journeys/MyJourney';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { StyleSheet, View } from 'react-native';
import { useDimensionVideoExperiment } from './dimensionExperiments';
import { useDimensionAsFinished } from './useDimensionAsFinished';

interface IJourneyDimensionsCardProps {
  dimension: JourneyDimension;
  journeyId?: Identifier;
  /** The journey was loaded since the screen opened: only then may the card report its dimension as finished. */
  isUpToDate: boolean;
  isLast: boolean;
  onRated: () => void;
}

const RATING_SURVEY = 'journey-rate-dimension';
const from = FROM_TYPE.MyJourneyOmvi;

/** One step of the timeline. A press opens the dimension's first content. */
export function JourneyDimensionsCard({
  dimension,
  journeyId,
  isUpToDate,
  isLast,
  onRated,
}: IJourneyDimensionsCardProps) {
  const { id, name, level, type, completed, isBlocked, totalContents, totalFinished } = dimension;
  const content = dimension.contents?.[0];
  const payload = { dimensionId: id, dimensionType: type, facet: name, level, from, completed, contentId: content?.id };

  useDimensionAsFinished(dimension, journeyId, isUpToDate);
  useDimensionVideoExperiment(dimension);

  function open() {
    if (!content) return;
    MyJourneyATs.openDimensionContent({ journeyId, ...payload, totalContents, totalFinished });
    ContentNavigation.directRedirect(content, false, { from });
  }

  function rate() {
    if (content) MyJourneyATs.startDimensionRating(payload);
    NavigationService.navigate(SurveysRoutes.Main, {
      surveyId: RATING_SURVEY,
      surveyExtraConfig: {
        parameters: { dimension_id: id },
        subtitle: content?.title,
        onFinish(formToken) {
          if (!content) return;
          onRated();
          MyJourneyATs.successDimensionRating({ journeyId, ...payload, formToken });
        },
      },
    });
  }

  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <Marker isCompleted={completed} isUnderWay={Boolean(totalFinished) && !isBlocked} />
        {!isLast && <View style={styles.connector} />}
      </View>
      <ContentStepCard
        title={dimension.title || facetTitleOf(name) || content?.title}
        type={type}
        duration={content?.duration}
        tag={
          level === DimensionsLevel.Red && (
            <VelmoriTag
              text={I18n.t('MY_JOURNEY.JOURNEY.TAG_RECOMMENDED')}
              backgroundColor={WidgetColors.Tag.recommended}
              color={WidgetColors.DeepPurple}
            />
          )
        }
        totalContents={totalContents}
        totalFinished={totalFinished}
        isBlocked={isBlocked}
        lock={{ text: I18n.t('MY_JOURNEYS.CARD_BLOCKED'), color: WidgetColors.Heading, drawing: seedling }}
        onPress={open}
        onRate={completed && !dimension.survey ? rate : undefined}
        style={styles.card}
        testID={name}
      />
    </View>
  );
}

function Marker({ isCompleted, isUnderWay }: { isCompleted?: boolean; isUnderWay: boolean }) {
  return (
    <View style={[styles.marker, isCompleted && styles.completed]}>
      {isCompleted ? (
        <Icon name="check" size={unit(2)} color={Color.White} />
      ) : (
        <View style={[styles.dot, isUnderWay && styles.underWay]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: unit(1), marginBottom: unit(2) },
  rail: { width: unit(3), alignItems: 'center', paddingTop: unit(2) },
  marker: { width: unit(3), height: unit(3), alignItems: 'center', justifyContent: 'center', borderRadius: unit(1.5) },
  completed: { backgroundColor: WidgetColors.Green },
  dot: { width: unit(1.5), height: unit(1.5), borderRadius: unit(1), backgroundColor: Color.Grays[600] },
  underWay: { backgroundColor: Color.Primary },
  // Reaches over the gap, down to the next marker.
  connector: { flex: 1, width: 2, marginTop: unit(0.5), marginBottom: -unit(3.5), backgroundColor: Color.Grays[400] },
  card: { flex: 1 },
});
