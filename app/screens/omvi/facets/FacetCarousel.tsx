import { OmviEmojiImage } from 'app/components/omvi/OmviEmojiImage';
import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OmviTestIDs } from '../OmviTestIDs';
import type { KnownFacet } from '../rules/facetDetails';
import { LevelChip } from './LevelChip';
import { useTabFacetDetails } from './useTabFacetDetails';

type OnPressCard = (facet: KnownFacet, index: number) => void;

export function FacetCarousel({ category, onPressCard }: { category: KnownFacet[]; onPressCard: OnPressCard }) {
  if (category.length === 0) return null;
  return (
    <View>
      <Text.Headline3 role="heading" weight="600" style={styles.heading}>
        {I18n.t('OMVI.RESULT.BY_CATEGORY')}
      </Text.Headline3>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        testID={OmviTestIDs.FacetCarousel}
      >
        {category.map((facet, index) => (
          <FacetCard key={facet.id} item={facet} index={index} onPress={onPressCard} />
        ))}
      </ScrollView>
    </View>
  );
}

function FacetCard({ item, index, onPress }: { item: KnownFacet; index: number; onPress?: OnPressCard }) {
  const { title, subtitle, levelText, level, facetStyle } = useTabFacetDetails(item);
  const score = typeof item.value === 'number' ? Math.round(item.value) : '';
  return (
    <Touchable
      style={styles.card}
      onPress={() => onPress?.(item, index)}
      testID={`${OmviTestIDs.FacetCard}-${item.id}`}
    >
      <View style={styles.group}>
        <View style={styles.top}>
          <View style={styles.badge}>
            <OmviEmojiImage isFacet level={level} size={20} />
          </View>
          <Icon name={IconName.LumoChevronLeft} size={20} color={Color.Text.SoftGray} style={styles.mirrored} />
        </View>
        <Text.Subtitle3 style={styles.title}>{title}</Text.Subtitle3>
        <Text.Body3 color={Color.Text.SlateGray}>{subtitle}</Text.Body3>
      </View>
      <View style={styles.group}>
        <Text.Headline1 weight="400" color={facetStyle.lightColor}>
          {score}
          <Text.Body2 color={Color.Text.SlateGray}>{I18n.t('OMVI.RESULT.FACET_OUT_OF')}</Text.Body2>
        </Text.Headline1>
        <LevelChip level={level} text={levelText} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: unit(2), marginHorizontal: unit(2.5) },
  cards: { gap: unit(1), paddingHorizontal: unit(2.5) },
  card: {
    width: unit(20),
    minHeight: unit(28),
    justifyContent: 'space-between',
    padding: unit(1.5),
    borderRadius: unit(1),
    backgroundColor: Color.White,
  },
  group: { gap: unit(0.5) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: unit(0.5) },
  badge: { padding: unit(0.75), borderRadius: unit(2), backgroundColor: Color.Grays[300] },
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { lineHeight: 20 },
});
