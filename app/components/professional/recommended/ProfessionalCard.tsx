import { councilLabel } from 'app/components/professional/licenseLabels';
import { getProfessionalPrice } from 'app/services/professionals/getProfessionalPrice';
import type { Professional } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardAvatar, CardHeader, CardPrice, CardRating, CardTag, CardTags } from './cardParts';

const ConstantsCard = { minHeight: 248 } as const;

export interface ProfessionalCardPress {
  professional: Professional;
  priceToShow?: number;
  /** From 0. */
  position: number;
}

interface IProfessionalCardProps {
  data: Professional;
  position: number;
  /** If 0 or absent, the layout decides. */
  itemWidth?: number;
  itemHeight?: number;
  featuredTag?: string;
  onPress?: (press: ProfessionalCardPress) => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

function useCardProfessional(professional: Professional) {
  const { priceToShow, duration } = getProfessionalPrice(professional);
  return { specialty: councilLabel(professional), price: priceToShow, duration };
}

export function ProfessionalCard(props: IProfessionalCardProps) {
  const { data, position, itemWidth, itemHeight, featuredTag, onPress, containerStyle, style } = props;
  const { specialty, price, duration } = useCardProfessional(data);
  const size = { width: itemWidth || undefined, height: itemHeight || undefined };
  return (
    <View style={containerStyle}>
      <Touchable
        style={[styles.card, size, style]}
        onPress={() => onPress?.({ professional: data, priceToShow: price, position })}
      >
        <View style={styles.avatar}>
          <CardAvatar imageUrl={data.imageUrl} isOnline={data.isOnline} />
        </View>
        <View style={styles.content}>
          <View>
            <CardHeader specialty={specialty} region={data.location?.region} displayName={data.displayName} />
            <View style={styles.standing}>
              <CardRating rating={data.rating} />
              <CardTag text={featuredTag} variant="warning" />
            </View>
          </View>
          <CardPrice price={price} duration={duration} currency={data.currency} />
          <CardTags taxonomyGroup={data.complaints} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: ConstantsCard.minHeight,
    padding: unit(2.5),
    borderRadius: unit(1),
    backgroundColor: Color.White,
    boxShadow: `0 2px 8px ${Color.withOpacity(0.12, 'Grays', 1100)}`,
  },
  avatar: { width: '20%' },
  content: { width: '80%', gap: unit(2) },
  standing: { flexDirection: 'row', alignItems: 'flex-start', marginTop: unit(0.5) },
});
