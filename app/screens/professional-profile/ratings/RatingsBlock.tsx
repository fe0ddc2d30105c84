import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { formatRating } from 'app/components/professional/formatRating';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { RATINGS_SCREEN } from 'app/navigation/routes/professional-profile';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { ProfessionalColors } from 'mobile-ui/colors/ProfessionalColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { Popover } from 'mobile-ui/corvel/Popover';
import { unit } from 'mobile-ui/grid/unit';
import { BORDER_COLOR, CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { FailureNotice } from 'mobile-ui/list/FailureNotice';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProfileBlock } from '../blocks/ProfileBlock';
import { Waiting } from '../blocks/Waiting';
import type { IProfilePartProps } from '../IProfilePartProps';
import { getTotalComments } from '../rules/profileTexts';
import { RateProfessionalButton } from './RateProfessionalButton';
import { Rating } from './Rating';
import { RecentComments } from './RecentComments';
import { useRatings } from './useRatings';

const RECENT_COUNT = 3;

interface IRatingsBlockProps extends IProfilePartProps {
  selectedSubscriptionId?: Identifier | null;
  ref: Ref<View>;
}

export function RatingsBlock({ ref, selectedSubscriptionId, ...part }: IRatingsBlockProps) {
  const { professional, testID } = part;
  const t = useTranslation('PROFESSIONAL.RATINGS');
  const { isLoading, canSaveOrUpdate, buttonCta, actualClientRating } = useRatings();
  if (isLoading) return <Waiting />;

  const explanation = (
    <Popover
      placement="bottom"
      accessibilityLabel={t('WHO_RATES')}
      content={t('TOOLTIP', { professionalName: professional.displayName })}
    >
      <Icon name="question-circle" size="sm" color="brand.pure" />
    </Popover>
  );
  const rateButton = (
    <RateProfessionalButton
      {...part}
      buttonCta={buttonCta}
      actualClientRating={actualClientRating}
      selectedSubscriptionId={selectedSubscriptionId}
      testID={`${testID}-rate-professional-button`}
    />
  );
  return (
    <ProfileBlock
      ref={ref}
      title={t('TITLE')}
      secondaryTitle={<Average rating={professional.rating} />}
      tooltipIcon={!canSaveOrUpdate && explanation}
      rightComponent={canSaveOrUpdate && buttonCta ? rateButton : undefined}
      testID={`${testID}-ratings`}
    >
      {professional.rating?.total ? <Comments {...part} /> : null}
    </ProfileBlock>
  );
}

function Average({ rating }: Pick<Professional, 'rating'>) {
  const t = useTranslation('PROFESSIONAL');
  if (!rating?.total) return <Text.Body3 color={Color.Text.SlateGray}>{t('RATINGS.NO_RATINGS')}</Text.Body3>;

  const value = formatRating(rating.value);
  return (
    <View accessible role="img" aria-label={t('MARKS.RATING', { value, count: rating.total })} style={styles.average}>
      <Icon name="star-fill" size="sm" style={styles.star} />
      {rating.value ? <Text.Body2 weight="700">{value}</Text.Body2> : null}
      <Text.Body3 color={Color.Text.MediumGray}>{t('RATING_TOTAL', { count: rating.total })}</Text.Body3>
    </View>
  );
}

function Comments({ professional, trackerParams, testID }: IProfilePartProps) {
  const t = useTranslation('PROFESSIONAL');
  const { data: ratings = [], hasFailed, retry } = useRatings();
  const total = getTotalComments(ratings);
  if (hasFailed) return <FailureNotice message={t('RATINGS.LOAD_FAILED')} onRetry={retry} />;
  if (total === 0) return <Text.Body3 color={Color.Text.SlateGray}>{t('RATINGS.NO_COMMENTS')}</Text.Body3>;

  function seeAll(interaction: string) {
    ProfessionalDetailsAT.seeAllComments({ professionalId: professional.id, ...trackerParams }, { interaction });
    NavigationService.navigate(RATINGS_SCREEN, {});
  }

  const cards = ratings
    .slice(0, RECENT_COUNT)
    .map((rating, index) => <Rating key={rating.id ?? index} rating={rating} numberOfLines={3} style={styles.card} />);
  const seeAllTile = (
    <View key="see-all" style={styles.tile}>
      <Touchable
        style={styles.seeAll}
        onPress={() => seeAll('carousel-button-click')}
        testID={`${testID}-recent-comments-see-all`}
      >
        <Text.Body3 weight="600" color={CTA_COLOR}>
          {t('RATINGS.SEE_ALL_COMMENTS')}
        </Text.Body3>
      </Touchable>
    </View>
  );
  return (
    <>
      <RecentComments
        items={total > RECENT_COUNT ? [...cards, seeAllTile] : cards}
        professional={professional}
        trackerParams={trackerParams}
        testID={`${testID}-recent-comments`}
      />
      <Touchable
        style={styles.footer}
        onPress={() => seeAll('ratings-footer-click')}
        testID={`${testID}-ratings-footer`}
      >
        <Text.Body3 weight="600" color={CTA_COLOR}>
          {t('SEE_ALL_COMMENTS', { total })}
        </Text.Body3>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  average: { flexDirection: 'row', alignItems: 'center', gap: unit(0.5) },
  star: { color: ProfessionalColors.star },
  card: {
    flexGrow: 1,
    minHeight: 120,
    margin: unit(0.5),
    borderWidth: 1,
    borderRadius: unit(1),
    borderColor: BORDER_COLOR,
    ...Color.Shadows.Card,
  },
  tile: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  seeAll: {
    width: unit(11),
    height: unit(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: unit(1),
    borderColor: CTA_COLOR,
  },
  footer: { alignSelf: 'flex-start', minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' },
});
