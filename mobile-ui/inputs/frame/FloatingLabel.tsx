import { LinearGradient } from 'expo-linear-gradient';
import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { unit } from 'mobile-ui/grid/unit';
import { INPUT_HEIGHT, LABEL_FOCUSED_POSITION } from 'mobile-ui/inputs/inputConstants';
import { Text } from 'mobile-ui/typography/Text';
import { Animated, StyleSheet, View } from 'react-native';
import type { InputState } from './InputState';

interface IFloatingLabelProps {
  text: string;
  state: InputState;
  /** The room that a left icon takes. */
  indent: number;
  testID: string;
}

const BACKING_STOPS = [0.4, 0.7] as const;
// The label's background rises until its opaque part covers the border. This moves the text back down, onto the border.
const SETTLING = {
  inputRange: [LABEL_FOCUSED_POSITION, 0],
  outputRange: [-LABEL_FOCUSED_POSITION - INPUT_HEIGHT / 2, 0],
};

/** Never read aloud: the control in the frame bears the same name. */
export function FloatingLabel({ text, state, indent, testID }: IFloatingLabelProps) {
  const { labelColor, lineBackground, interpolations } = state;
  const translateY = interpolations.labelMargin.interpolate(SETTLING);
  return (
    <Animated.View aria-hidden style={[styles.track, { left: indent, top: interpolations.labelMargin }]}>
      <View style={styles.label}>
        {/* Opens a gap in the border that the label floats on. */}
        <LinearGradient
          colors={[hexToRGBA(lineBackground, 0), lineBackground]}
          locations={BACKING_STOPS}
          style={StyleSheet.absoluteFill}
        />
        <Text.Body1
          animated
          numberOfLines={1}
          color={labelColor}
          testID={testID}
          style={[styles.text, { fontSize: interpolations.fontSize, transform: [{ translateY }] }]}
        >
          {text}
        </Text.Body1>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    zIndex: 1,
    right: 0,
    height: INPUT_HEIGHT,
    paddingHorizontal: unit(1.7),
    alignItems: 'flex-start',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: { maxWidth: '100%' },
  text: { paddingHorizontal: unit(0.3) },
});
