import { PlaceholderContainer } from 'app/components/placeholder/PlaceholderContainer';
import { PlaceholderSquare } from 'app/components/placeholder/PlaceholderSquare';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Professional } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { CardColors } from 'mobile-ui/colors/ProfessionalColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { FlatList, StyleSheet, View, type ViewProps } from 'react-native';
import { ProfessionalCard, type ProfessionalCardPress } from './ProfessionalCard';
import { useCardProfessionalLayout } from './useCardProfessionalLayout';

interface ICarrouselProfessionalProps {
  professionals: Professional[];
  loading?: boolean;
  onProfessionalPress: (press: ProfessionalCardPress) => void;
}

const MARGIN = unit(2.5);
const LAYOUT = { extraWidth: 2 * MARGIN, extraHeight: 2 * MARGIN, maxHeight: 328 };
const PANEL_HEIGHT = 264;

/** Recommended professionals, side by side on cards of one height. */
export function CarrouselProfessional({ professionals, loading, onProfessionalPress }: ICarrouselProfessionalProps) {
  const { onLayout, itemWidth, itemHeight } = useCardProfessionalLayout(LAYOUT);
  if (loading) return <PlaceholderLazyLoading itemWidth={itemWidth} />;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={professionals}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={({ item, index }) => (
        <ProfessionalCard
          data={item}
          position={index}
          itemWidth={itemWidth}
          itemHeight={itemHeight}
          featuredTag={I18n.t('CARD_PROFESSIONAL.INDICATED')}
          onPress={onProfessionalPress}
          containerStyle={styles.card}
        />
      )}
      ListEmptyComponent={<CardEmptyOrError itemWidth={itemWidth} />}
      onLayout={onLayout}
      style={styles.list}
      contentContainerStyle={styles.cards}
    />
  );
}

function PlaceholderLazyLoading({ itemWidth }: { itemWidth: number }) {
  const card = (
    <PlaceholderSquare
      width={itemWidth}
      height={240}
      colors={[Color.Background.Mist, Color.White]}
      style={styles.rounded}
    />
  );
  return (
    <View style={styles.placeholder}>
      <PlaceholderContainer opacityOn={1} opacityOff={0.95} style={styles.placeholderCards}>
        {card}
        {card}
      </PlaceholderContainer>
    </View>
  );
}

function CardEmptyOrError({ itemWidth, style, ...viewProps }: ViewProps & { itemWidth: number }) {
  const t = useTranslation('TRIAGE.PROFESSIONAL_RECOMMENDATION.NO_RESULTS');
  return (
    <View {...viewProps} style={[styles.empty, styles.rounded, { width: itemWidth }, style]}>
      <Text.Body1 weight="600" align="center">
        {t('TITLE')}
      </Text.Body1>
      <Text.Body2 color={CardColors.caption} align="center">
        {t('SUBTITLE')}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  cards: { padding: MARGIN, gap: unit(1) },
  card: { marginBottom: 3, elevation: 3 },
  rounded: { borderRadius: unit(1) },
  placeholder: { minHeight: PANEL_HEIGHT, padding: unit(2), overflow: 'hidden' },
  placeholderCards: { height: 240, flexDirection: 'row', gap: unit(2) },
  empty: {
    minHeight: PANEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(1),
    padding: MARGIN,
    backgroundColor: Color.White,
  },
});
