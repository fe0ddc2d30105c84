import { Placeholder } from 'app/components/placeholder/Placeholder';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

export function SettingsSkeleton() {
  return (
    <Placeholder.Container style={styles.cards}>
      <Placeholder.Square width="100%" height={unit(13)} style={styles.card} />
      <Placeholder.Square width="100%" height={unit(9)} style={styles.card} />
      <Placeholder.Square width="60%" height={unit(3)} style={styles.heading} />
      <Placeholder.Square width="100%" height={unit(26)} style={styles.card} />
    </Placeholder.Container>
  );
}

const styles = StyleSheet.create({
  cards: { padding: unit(2), gap: unit(2) },
  card: { borderRadius: unit(2) },
  heading: { marginTop: unit(2), borderRadius: unit(1) },
});
