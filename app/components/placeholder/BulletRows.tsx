import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';

const BULLET_SIZE = 14;

/** Three bullet rows, for use inside a placeholder container. */
export function BulletRows() {
  const row = (
    <View style={styles.row}>
      <Placeholder.Square width={BULLET_SIZE} height={BULLET_SIZE} style={styles.bullet} />
      <Placeholder.Square width="100%" height={unit(3)} />
    </View>
  );
  return (
    <>
      {row}
      {row}
      {row}
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '80%', flexDirection: 'row', alignItems: 'center', marginTop: unit(0.5), marginBottom: unit(4) },
  bullet: { marginRight: unit(1), borderRadius: 2 },
});
