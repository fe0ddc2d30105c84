import { Polaroid } from 'app/components/polaroid/Polaroid';
import { SAMPLES } from 'app/storybook/SAMPLES';
import { Color } from 'mobile-ui/colors/Color';
import { StyleSheet, View } from 'react-native';

export function PolaroidStory() {
  return (
    <View style={styles.polaroids}>
      <Polaroid avatarUrl={SAMPLES.person} />
      <Polaroid avatarUrl="" />
    </View>
  );
}

const styles = StyleSheet.create({
  polaroids: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: Color.Primary,
  },
});
