import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { crpOrTypeLabel, withRegion } from 'app/components/professional/licenseLabels';
import { ProfessionalPhoto } from 'app/components/professional/ProfessionalPhoto';
import { StarRating } from 'app/components/star-rating/StarRating';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { openLink } from 'app/navigation/deep-links/openLink';
import { moodPayload } from 'app/screens/moodtracker/moodPayload';
import { MoodtrackerReasonsAT } from 'app/screens/moodtracker/moodTrackers';
import type { Professional } from 'app/services/professionals/Professional';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { moodRecommendationSelector } from 'app/store/mood-tracker-diary/moodTrackerSelectors';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { useClearRecommendation } from './useClearRecommendation';

/** The content of the sheet that offers professionals after a record. */
export function ProfessionalsRecommendation() {
  const t = useTranslation('MOODTRACKER_DIARY.RECOMMENDATION_MODAL');
  const recommendation = useAppSelector(moodRecommendationSelector);
  const { hide } = useActionAlert();
  const clearSoon = useClearRecommendation();

  function openProfile({ slug }: Professional, position: number) {
    if (!recommendation) return;
    MoodtrackerReasonsAT.recommendationCardClick({ ...moodPayload(recommendation), position });
    openLink(Deeplinks.ProfessionalProfile, { slug }, { from: FROM_TYPE.ModalMoodTrackerProfessionalRecommendation });
    hide();
    clearSoon(recommendation.scheduleId);
  }

  return (
    <View style={styles.content}>
      <View role="heading" style={styles.heading}>
        <Text.Subtitle2 align="center">{t('TITLE')}</Text.Subtitle2>
        <Text.Subtitle1 align="center">{recommendation?.emotion.name}</Text.Subtitle1>
      </View>
      {recommendation?.professionals.map((professional, position) => (
        <ProfessionalRow
          key={professional.id}
          professional={professional}
          onPress={() => openProfile(professional, position)}
        />
      ))}
    </View>
  );
}

function ProfessionalRow({ professional, onPress }: { professional: Professional; onPress: () => void }) {
  const { displayName, imageUrl, rating, location } = professional;
  return (
    <Touchable style={styles.card} onPress={onPress}>
      <ProfessionalPhoto imageUrl={imageUrl} size={unit(7)} />
      <View style={styles.texts}>
        <Text.Subtitle1 size={16}>{displayName}</Text.Subtitle1>
        {rating && (
          <View style={styles.rating}>
            <StarRating value={rating.value} />
            <Text.Body3 color={Color.Text.MediumGray}>{` (${rating.total})`}</Text.Body3>
          </View>
        )}
        <Text.Body3 color={Color.Text.MediumGray}>
          {withRegion(crpOrTypeLabel(professional), location?.region)}
        </Text.Body3>
      </View>
      <Icon name={IconName.RightArrow} size={unit(3)} color={Color.Majorelle[700]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', gap: unit(1), paddingBottom: unit(1) },
  heading: { marginBottom: unit(1) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(2),
    padding: unit(1.5),
    borderWidth: 1,
    borderColor: Color.Majorelle[700],
    borderRadius: unit(2),
  },
  texts: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', marginVertical: unit(0.5) },
});
