import { BaseCard } from 'mobile-ui/cards/BaseCard';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export function SettingsCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const shadow = useColor('Shadows', 'Card');
  return (
    <BaseCard disableShadow style={[styles.card, shadow, style]}>
      {children}
    </BaseCard>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: unit(2) } });
