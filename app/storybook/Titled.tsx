import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ITitledProps {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** The frame of a page with one sample, which it leaves to scroll by itself. */
export function Titled({ title, subtitle, children }: ITitledProps) {
  return (
    <View style={styles.page}>
      <View>
        <Text.Body1 role="heading" size={18} weight="700" align="center" color={Color.Text.DarkGray}>
          {title}
        </Text.Body1>
        {subtitle && (
          <Text.Body1 size={18} align="center">
            {subtitle}
          </Text.Body1>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%', padding: unit(2.5), gap: unit(2.5) } });
