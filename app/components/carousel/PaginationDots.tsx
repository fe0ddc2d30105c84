import { I18n } from 'app/config/translations/I18n';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

interface IPaginationDotsProps {
  count: number;
  currentIndex: number;
  dotColor: string;
  inactiveDotColor: string;
}

export function PaginationDots({ count, currentIndex, dotColor, inactiveDotColor }: IPaginationDotsProps) {
  const indexes = Array.from({ length: count }, (_, index) => index);

  return (
    <View
      accessible
      role="img"
      aria-label={I18n.t('UTILS.PAGE_OF', { page: currentIndex + 1, count })}
      style={styles.band}
    >
      {indexes.map((index) => (
        <View
          key={index}
          style={[styles.dot, { backgroundColor: index === currentIndex ? dotColor : inactiveDotColor }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: unit(8), flexDirection: 'row', justifyContent: 'center', gap: unit(1), paddingTop: unit(1) },
  dot: { width: unit(1), height: unit(1), borderRadius: unit(0.5) },
});
