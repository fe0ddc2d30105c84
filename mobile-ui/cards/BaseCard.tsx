import { Color } from 'mobile-ui/colors/Color';
import { getShadow } from 'mobile-ui/legacy/getShadow';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface IBaseCardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  disableShadow?: boolean;
  testID?: string;
}

export function BaseCard({ children, style, disableShadow, testID = 'BaseCard' }: IBaseCardProps) {
  return (
    <View style={[!disableShadow && getShadow(ShadowSize.M), styles.card, style]} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: Color.White, borderRadius: 5 } });
