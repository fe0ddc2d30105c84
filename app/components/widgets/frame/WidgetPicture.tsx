import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { RoundPicture } from './RoundPicture';

export const AVATAR_SIZE = unit(7);

/** A round picture in a ring, for the row of a card. */
export function WidgetPicture({ picture, testID }: { picture?: string | null; testID?: string }) {
  return (
    <View testID={testID}>
      <View style={[styles.box, picture ? styles.ring : null]} testID={testID && `${testID}-container`}>
        <RoundPicture picture={picture} testID={testID && `${testID}-image`} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: AVATAR_SIZE, height: AVATAR_SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { borderRadius: AVATAR_SIZE / 2, backgroundColor: WidgetColors.Lavender },
});
