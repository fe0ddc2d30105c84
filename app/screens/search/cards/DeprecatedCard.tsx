import { FeaturedProfessionalBadge } from 'app/components/professional/badges/FeaturedProfessionalBadge';
import { displayedFeatures } from 'app/components/professional/badges/normalizeFeaturedProfessional';
import { crpOrTypeLabel, withRegion } from 'app/components/professional/licenseLabels';
import { ProfessionalName } from 'app/components/professional/ProfessionalName';
import { ProfessionalPhoto } from 'app/components/professional/ProfessionalPhoto';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { TextCurrencyPrice } from 'app/components/professional/TextCurrencyPrice';
import { StarRating } from 'app/components/star-rating/StarRating';
import { TouchSurface } from 'app/components/widgets/frame/TouchSurface';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { urlOpener } from 'app/platform/urlOpener';
import { getProfessionalPrice } from 'app/services/professionals/getProfessionalPrice';
import type { NamedEntry, Professional } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { CardSlots } from './CardSlots';
import { CardHeart } from './cardParts';
import { goToProfessional } from './goToProfessional';
import type { ICardProps } from './ICardProps';

/** The result card that most people see: only the experiment's variant "new" replaces it with `Card`. */
export function DeprecatedCard(card: ICardProps) {
  const { data } = card;
  const { displayName: name, rating, videoUrl, spokenLanguages = [], complaints = [] } = data;
  const { isHalfHour, userSubscription } = getProfessionalPrice(data);
  const duration = isHalfHour
    ? `${userSubscription?.duration} ${I18n.t('UTILS.DURATION_MINUTES')}`
    : I18n.t('UTILS.DURATION_FULL');

  return (
    <View style={styles.frame} testID={SearchResultScreenTestIDs.ProfessionalCard}>
      {displayedFeatures(data.featuredProfessional).map(([key, feature]) => (
        <FeaturedProfessionalBadge key={key} data={{ [key]: feature }} professionalId={data.id} />
      ))}
      <View style={styles.panel}>
        <TouchSurface activeOpacity={0.8} onPress={() => goToProfessional(card)} style={styles.body}>
          <ProfessionalPhoto imageUrl={data.imageUrl} size={50} />
          <View style={styles.facts}>
            <View style={styles.top}>
              <View style={styles.wide}>
                <Touchable
                  accessibilityHint={I18n.t('PROFESSIONAL.MARKS.OPEN_PROFILE', { name })}
                  onPress={() => goToProfessional(card)}
                >
                  <ProfessionalName professional={data} flagSize={unit(2.3)} size={19} />
                </Touchable>
                <Price professional={data} />
              </View>
              <CardHeart card={card} />
            </View>
            <View style={styles.row}>
              <Text.Body2 size={13} color={Color.Grays[900]} style={styles.wide} testID="license-id">
                {withRegion(crpOrTypeLabel(data), data.location?.region)}
              </Text.Body2>
              <Text.Body2 size={13} weight="600">
                {duration}
              </Text.Body2>
            </View>
            <View style={styles.row}>
              {rating && <StarRating value={rating.value} />}
              {rating && (
                <Text.Body2 size={13} color={Color.Text.SlateGray}>
                  {I18n.t('PROFESSIONAL.RATING_TOTAL', { count: rating.total })}
                </Text.Body2>
              )}
              {videoUrl ? (
                <Touchable
                  accessibilityLabel={I18n.t('PROFESSIONAL.VIDEO_PRESENTATION')}
                  hitSlop={10}
                  onPress={() => openYoutube(videoUrl)}
                  style={styles.video}
                >
                  <Icon name={IconName.Youtube} size={25} color={Color.Semantic.Danger} />
                </Touchable>
              ) : null}
            </View>
            {spokenLanguages.length > 0 && <SpokenLanguages languages={spokenLanguages} />}
            {complaints.length > 0 && <Reasons reasons={complaints} />}
          </View>
        </TouchSurface>
        <CardSlots card={card} />
      </View>
    </View>
  );
}

function openYoutube(url: string): void {
  urlOpener.open(url).catch((error) => LoggerService.error(error, { scope: 'search.openYoutube' }));
}

function Price({ professional }: { professional: Professional }) {
  const {
    noShowPrice,
    isPayrollPlan,
    mutedPrice,
    mutedValueText,
    priceToShow = 0,
  } = getProfessionalPrice(professional);
  const look = { height: 20, color: Color.Primary };
  if (noShowPrice) return <Text.Subhead {...look}>{I18n.t('UTILS.INCLUDED_IN_THE_PLAN')}</Text.Subhead>;
  if (isPayrollPlan) return <Text.Subhead {...look}>{I18n.t('PROFESSIONAL.PAYROLL_TEXT')}</Text.Subhead>;
  return (
    <View style={styles.wrapping}>
      <TextCurrencyPrice
        {...look}
        weight="600"
        price={priceToShow}
        currency={professional.currency}
        strike={mutedPrice}
      />
      {mutedPrice && (
        <Text.Body2 {...look} weight="600">
          {mutedValueText}
        </Text.Body2>
      )}
    </View>
  );
}

function SpokenLanguages({ languages }: { languages: NamedEntry[] }) {
  return (
    <Text.Body2 color={Color.Grays[900]} testID="SpokenLanguages">
      <Text.Body2 weight="600">{`${I18n.t('UTILS.LANGUAGES')}: `}</Text.Body2>
      {languages.map(({ name }) => name).join(', ')}
    </Text.Body2>
  );
}

function Reasons({ reasons }: { reasons: NamedEntry[] }) {
  return (
    <View style={styles.wrapping}>
      {reasons.map(({ name }) => (
        <View key={name} style={styles.row}>
          <View style={styles.dot} />
          <Text.Body2 height={26} color={Color.Grays[900]}>
            {name}
          </Text.Body2>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingBottom: 15 },
  panel: { paddingVertical: 10, backgroundColor: Color.White },
  body: {
    flexDirection: 'row',
    gap: unit(2),
    marginHorizontal: 15,
    marginTop: 10,
    paddingBottom: 15,
    borderBottomWidth: 1,
    borderColor: Color.Grays[500],
  },
  facts: { flex: 1, gap: unit(1) },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: unit(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', columnGap: unit(1) },
  wide: { flex: 1 },
  video: { marginLeft: unit(2) },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Color.Majorelle[400] },
});
