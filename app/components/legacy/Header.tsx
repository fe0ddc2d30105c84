import { LinearGradient } from 'expo-linear-gradient';
import { COLOR_SWATCH_6, PRIMARY } from 'mobile-ui/legacy/legacyPalette';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

const COLORS = [...COLOR_SWATCH_6.GRADIENT, COLOR_SWATCH_6.ACCENT] as const;

/** The purple strip that older screens put around their `NavBar`. */
export function Header({ children }: { children?: ReactNode }) {
  return (
    <LinearGradient colors={COLORS} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.strip}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ strip: { width: '100%', zIndex: 2, backgroundColor: PRIMARY } });
