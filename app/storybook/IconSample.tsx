import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function IconSample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      {children}
      <Text.Overline align="center" height={12} color={Color.Text.MediumGray}>
        {name}
      </Text.Overline>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { width: unit(12), alignSelf: 'flex-start', alignItems: 'center', gap: unit(0.5) },
});
