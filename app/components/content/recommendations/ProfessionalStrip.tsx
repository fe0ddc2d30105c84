import type { RecommendedProfessional } from 'app/services/content/ExerciseCategoryApi';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';

interface IProfessionalStripProps {
  professionals: RecommendedProfessional[];
  /** From 1. */
  currentPage: number;
  onPageChange: (page: number) => void;
}

const PHOTO_SIZE = 150;

/** A page counts once the strip has reached it. Phones may come to rest a fraction of a point short. */
const pageAt = (offset: number, width: number) => Math.max(1, Math.floor((offset + 1) / width) + 1);

/** One professional to a page, with a dot for each. */
export function ProfessionalStrip({ professionals, currentPage, onPageChange }: IProfessionalStripProps) {
  const { width } = useScreenDimensions();
  return (
    <View style={styles.strip}>
      <ScrollView
        testID="recommendations-strip"
        tabIndex={0}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onPageChange(pageAt(nativeEvent.contentOffset.x, width))}
      >
        {professionals.map(({ slug, name, displayName, imageUrl, summary }) => (
          <View key={slug} style={[styles.page, { width }]}>
            <View style={styles.grayscale}>
              {imageUrl ? <VelmoriImage source={{ uri: imageUrl }} style={styles.photo} /> : null}
            </View>
            <View style={styles.name}>
              <View style={[styles.dot, styles.online]} />
              <Text.Headline4 align="center">{name || displayName}</Text.Headline4>
            </View>
            <Text.Body2 height={20} align="center" color={Color.Text.MediumGray}>
              {summary}
            </Text.Body2>
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {professionals.map(({ slug }, index) => (
          <View key={slug} style={[styles.dot, { opacity: index + 1 === currentPage ? 1 : 0.3 }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: PHOTO_SIZE, gap: unit(2), marginTop: unit(3) },
  page: { alignItems: 'center', gap: unit(1), paddingHorizontal: unit(4) },
  grayscale: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    overflow: 'hidden',
    borderRadius: PHOTO_SIZE / 2,
    backgroundColor: Color.Grays[400],
    filter: 'grayscale(1)',
  },
  photo: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: unit(1), marginTop: unit(1) },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: unit(1) },
  dot: { width: unit(1), height: unit(1), borderRadius: unit(0.5), backgroundColor: Color.Primary },
  online: { backgroundColor: Color.Semantic.Success },
});
