import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { RoundPicture } from 'app/components/widgets/frame/RoundPicture';
import { TouchSurface } from 'app/components/widgets/frame/TouchSurface';
import { CardProgress } from 'app/components/widgets/progress/CardProgress';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { type JourneysListCard, JourneyTopics } from 'app/services/journeys/JourneyCard';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface IJourneyCardBaseProps extends Omit<JourneysListCard, 'body'> {
  bodyComponent?: ReactNode;
  testID?: string;
}

const TOPIC_ICONS = { [JourneyTopics.OMVI]: 'compass', [JourneyTopics.CoordinatedCare]: 'plant' } as const;

/** A journey in the list. A journey of coordinated care opens only once it has started. */
export function JourneyCardBase(props: IJourneyCardBaseProps) {
  const { journeyId, title, imageUrl, startDate, tag, progress, bodyComponent, testID } = props;
  const topic = props.topic || JourneyTopics.CoordinatedCare;
  const canOpen = Boolean(startDate) || topic === JourneyTopics.OMVI;

  function open() {
    MyJourneyATs.care.careJourneyHomeClick({ topic });
    if (topic === JourneyTopics.OMVI) NavigationService.navigate(MyJourneysRoutes.OmviJourney);
    if (topic === JourneyTopics.CoordinatedCare) {
      NavigationService.navigate(MyJourneysRoutes.CoordinatedCareJourney, { journeyId, title });
    }
  }

  return (
    <TouchSurface onPress={open} disabled={!canOpen} style={styles.card} testID={testID}>
      <MaybeTouchable condition={canOpen} onPress={open} behavior="opacity" style={styles.header}>
        {imageUrl ? <RoundPicture picture={imageUrl} /> : <CardIcon topic={topic} />}
        <Text.Body1 weight="600" color={WidgetColors.DeepPurple} style={styles.title}>
          {title}
        </Text.Body1>
        {tag?.text ? (
          <VelmoriTag
            text={tag.text}
            weight="600"
            color={tag.color || Color.White}
            backgroundColor={tag.bgColor || WidgetColors.Purple}
          />
        ) : (
          <CardProgress progress={progress} />
        )}
      </MaybeTouchable>
      {bodyComponent}
    </TouchSurface>
  );
}

function CardIcon({ topic }: { topic: string }) {
  const name = lookUp(TOPIC_ICONS, topic);
  return <View style={styles.badge}>{name && <Icon name={name} size={unit(3)} color={WidgetColors.Purple} />}</View>;
}

const styles = StyleSheet.create({
  card: { borderRadius: unit(2), backgroundColor: Color.White },
  header: { flexDirection: 'row', alignItems: 'center', gap: unit(1.5), padding: unit(2) },
  title: { flex: 1 },
  badge: {
    width: unit(6),
    height: unit(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(3),
    backgroundColor: WidgetColors.Bubble,
  },
});
