import { Platform, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

interface IGlyphProps {
  font: string;
  character: string | undefined;
  size: number;
  color: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** One character of an icon font. It is never read aloud: the control around it carries the label. */
export function Glyph({ font, character, size, color, style, testID }: IGlyphProps) {
  const look = { fontFamily: font, fontSize: size, lineHeight: size, width: size, color };
  return (
    <Text
      accessible={false}
      importantForAccessibility="no"
      {...HIDDEN}
      allowFontScaling={false}
      testID={testID}
      style={[styles.glyph, look, style]}
    >
      {character}
    </Text>
  );
}

const HIDDEN = Platform.select<TextProps>({
  web: { 'aria-hidden': true },
  // Otherwise an iPhone puts the character into the name of a button that has no label of its own.
  ios: { accessibilityElementsHidden: true },
});

const styles = StyleSheet.create({
  glyph: { fontStyle: 'normal', fontWeight: 'normal', includeFontPadding: false, userSelect: 'none' },
});
