import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Spacers } from 'mobile-ui/types';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface IChipsButtonProps {
  text: string;
  onPress?: () => void;
  /** If given, true or false, screen readers announce the chip as a checkbox. */
  isActive?: boolean;
  /** Drawn as selected, with a close mark. */
  closeStyle?: boolean;
  disabled?: boolean;
  touchFeedback?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

const { light, primary } = defaultTheme();
const HEIGHT = unit(5);
const RADIUS = unit(4);
const CLOSE_MARK_SIZE = 14;

/** A pill-shaped choice for a coloured ground: a white outline, filled once it is selected. */
export function ChipsButton({
  text,
  onPress,
  isActive,
  closeStyle,
  disabled,
  touchFeedback,
  textStyle,
  textProps,
  containerStyle,
  testID,
  accessibilityLabel,
}: IChipsButtonProps) {
  const isFilled = isActive || closeStyle;
  const isChoice = isActive !== undefined && !closeStyle;

  return (
    <View style={[styles.shape, containerStyle, isFilled && styles.filled]}>
      <Touchable
        role={isChoice ? 'checkbox' : 'button'}
        aria-checked={isChoice ? isActive : undefined}
        accessibilityLabel={accessibilityLabel ?? (closeStyle ? mobileUITranslation('CHIP_REMOVE', { text }) : text)}
        activeOpacity={touchFeedback ? undefined : 1}
        hitSlop={hitSlopFor(HEIGHT)}
        disabled={disabled}
        testID={testID}
        style={styles.pressArea}
        onPress={onPress}
      >
        <Text.Body2
          color={light}
          numberOfLines={1}
          {...textProps}
          style={[styles.label, textStyle, isFilled && styles.filledLabel]}
        >
          {text}
        </Text.Body2>
        {closeStyle && <Icon name={IconName.Close} size={CLOSE_MARK_SIZE} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { height: HEIGHT, maxWidth: '100%', borderWidth: 1, borderColor: light, borderRadius: RADIUS },
  filled: { backgroundColor: light },
  pressArea: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(2) - CLOSE_MARK_SIZE,
    margin: -1,
    paddingHorizontal: Spacers.L + 1,
    borderRadius: RADIUS,
    // Keeps Android's ripple round. In the browser it would cut off the hit slop.
    overflow: Platform.OS === 'android' ? 'hidden' : 'visible',
    outlineColor: light,
    outlineOffset: 2,
  },
  label: { flexShrink: 1 },
  filledLabel: { color: primary },
});
