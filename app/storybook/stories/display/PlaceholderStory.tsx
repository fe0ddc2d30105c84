import { Placeholder } from 'app/components/placeholder/Placeholder';
import { StyleSheet, View } from 'react-native';

export function PlaceholderStory() {
  return (
    <View style={styles.shapes}>
      <Placeholder.Container>
        <Placeholder.Circle diameter={50} />
      </Placeholder.Container>
      <Placeholder.Container style={styles.roomForLine}>
        <Placeholder.Line width={100} />
      </Placeholder.Container>
      <Placeholder.Container>
        <Placeholder.Square width={100} height={80} />
      </Placeholder.Container>
    </View>
  );
}

const styles = StyleSheet.create({
  shapes: { height: '70%', alignItems: 'center', justifyContent: 'space-between' },
  roomForLine: { height: 18 },
});
