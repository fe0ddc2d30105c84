import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

export function BottomItemDotIndicator({ testID }: { testID: string }) {
  return <View style={styles.dot} testID={testID} />;
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 2,
    right: 1,
    width: unit(1.375),
    height: unit(1.375),
    borderRadius: unit(1),
    borderWidth: 1,
    borderColor: Color.White,
    backgroundColor: Color.Semantic.Danger,
  },
});
