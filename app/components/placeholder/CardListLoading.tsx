import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { useContentWidth } from './useContentWidth';

const CARD_HEIGHT = 140;

export function CardListLoading({ fullWidth }: { fullWidth?: boolean }) {
  const width = useContentWidth(fullWidth);
  const row = (
    <View style={styles.row}>
      <Placeholder.Square width="45%" height={CARD_HEIGHT} style={styles.card} />
      <Placeholder.Square width="45%" height={CARD_HEIGHT} style={styles.card} />
    </View>
  );
  return (
    <Placeholder.Container style={[styles.list, { width }]}>
      {row}
      {row}
    </Placeholder.Container>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'center', paddingHorizontal: unit(3) },
  row: { flexDirection: 'row', justifyContent: 'center', gap: unit(2), marginVertical: unit(1) },
  card: { borderRadius: unit(1) },
});
