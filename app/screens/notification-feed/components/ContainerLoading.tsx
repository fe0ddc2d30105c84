import { Placeholder } from 'app/components/placeholder/Placeholder';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

const TITLE_WIDTHS = ['65%', '50%', '70%', '45%', '60%', '55%'] as const;

/** The shape of the rows to come. */
export function ContainerLoading() {
  return (
    <Placeholder.Container style={styles.list}>
      {TITLE_WIDTHS.map((titleWidth) => (
        <View key={titleWidth} style={styles.row}>
          <Placeholder.Square width={unit(5)} height={unit(5)} style={styles.picture} />
          <View style={styles.texts}>
            <Placeholder.Line width={titleWidth} height={unit(2)} />
            <Placeholder.Line width="85%" />
            <Placeholder.Line width="40%" />
          </View>
        </View>
      ))}
    </Placeholder.Container>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: unit(1.5), padding: unit(2) },
  picture: { borderRadius: unit(0.5) },
  texts: { flex: 1, height: unit(7.5) },
});
