import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface ICTAButtonProps extends Pick<TouchableProps, 'onPress' | 'style' | 'accessibilityLabel' | 'testID'> {
  text: string;
  /** Stands before the text. */
  Icon?: ReactNode;
  variant?: 'primary' | 'secondary';
  textStyle?: StyleProp<TextStyle>;
  /** Without a border. */
  borderless?: boolean;
}

const MIN_HEIGHT = unit(5);

export function CTAButton({
  text,
  Icon: icon,
  variant = 'primary',
  style,
  textStyle,
  borderless,
  accessibilityLabel = text,
  testID = 'CTAButton',
  onPress,
}: ICTAButtonProps) {
  const ink = variant === 'primary' ? Color.White : CTA_COLOR;
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      hitSlop={hitSlopFor(MIN_HEIGHT)}
      rippleColor={Color.hexToRGBA(ink, 0.24)}
      style={[styles.button, styles[variant], style, borderless && styles.borderless]}
    >
      {icon ? <View style={styles.icon}>{icon}</View> : null}
      <Text.Body1 weight="600" align="center" color={ink} style={[styles.text, textStyle]}>
        {text}
      </Text.Body1>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: unit(2),
    paddingHorizontal: unit(3),
    paddingVertical: unit(1),
    borderRadius: unit(1),
    outlineOffset: 2,
  },
  primary: { backgroundColor: CTA_COLOR },
  secondary: { backgroundColor: Color.Background.White, borderWidth: 1, borderColor: CTA_COLOR },
  borderless: { borderWidth: 0 },
  icon: { alignItems: 'center', justifyContent: 'center', marginRight: unit(1) },
  text: { flexShrink: 1 },
});
