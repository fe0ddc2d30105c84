import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ISectionProps {
  title: string;
  /** Lays the samples side by side, wrapping. */
  row?: boolean;
  /** A brand-coloured ground, for light and inverted samples. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Section({ title, row, dark, style, children }: ISectionProps) {
  return (
    <View style={styles.section}>
      <Text.Subhead role="heading" color={Color.Text.MediumGray}>
        {title}
      </Text.Subhead>
      <View style={[styles.card, row && styles.row, dark && styles.dark, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: unit(1) },
  card: { padding: unit(2), gap: unit(1.5), borderRadius: unit(2), backgroundColor: Color.White },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dark: { backgroundColor: Color.Majorelle[600] },
});
