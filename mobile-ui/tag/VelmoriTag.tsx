import { unit } from 'mobile-ui/grid/unit';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { chooseTagColors } from './chooseTagColors';
import type { TagVariant } from './TagColors';

interface ITagProps<Value> extends Omit<TextProps, 'onPress'> {
  text?: string;
  variant?: TagVariant;
  selected?: boolean;
  touchable?: boolean;
  value?: Value;
  /** Not called while the tag is selected. */
  onPress?: (value: NoInfer<Value>, text: string) => void;
  backgroundColor?: string;
  radius?: 'square';
  containerStyle?: StyleProp<ViewStyle>;
}

const PILL_HEIGHT = unit(4);

export function VelmoriTag<Value = undefined>({
  text,
  variant,
  selected = false,
  touchable = false,
  value,
  onPress,
  backgroundColor,
  radius,
  containerStyle,
  ...textProps
}: ITagProps<Value>) {
  if (!text) return null;
  const { color, weight, borderColor, borderWidth = 0, ...colors } = chooseTagColors(variant, selected, touchable);
  const shape = radius === 'square' ? styles.square : styles.pill;

  return (
    <MaybeTouchable
      condition={touchable}
      behavior="opacity"
      accessibilityLabel={text}
      aria-selected={selected}
      hitSlop={radius === 'square' ? undefined : hitSlopFor(PILL_HEIGHT)}
      style={[
        styles.tag,
        shape,
        { backgroundColor: backgroundColor ?? colors.backgroundColor, borderColor, borderWidth },
        containerStyle,
      ]}
      onPress={() => selected || onPress?.(value as Value, text)}
    >
      <Text.Body2 height={unit(3)} color={color} weight={weight} {...textProps}>
        {text}
      </Text.Body2>
    </MaybeTouchable>
  );
}

const styles = StyleSheet.create({
  tag: { alignItems: 'center', justifyContent: 'center' },
  pill: { borderRadius: unit(5), paddingHorizontal: unit(1), minHeight: unit(3), height: PILL_HEIGHT },
  square: { borderRadius: unit(1), paddingHorizontal: unit(3), height: unit(6), width: '100%' },
});
