import { Pressable, StyleSheet } from 'react-native';

interface IBackdropProps {
  color: string;
  onPress: () => void;
  testID: string;
}

/**
 * Takes the touches beside an overlay; keyboards and screen readers skip it. It reacts to the click, not to the
 * end of the touch: a browser sends the click afterwards, and it would land on what the closed overlay has uncovered.
 */
export function Backdrop({ color, onPress, testID }: IBackdropProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testID}
      style={[StyleSheet.absoluteFill, styles.plain, { backgroundColor: color }]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ plain: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 } });
