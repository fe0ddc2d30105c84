import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { CorvelDSProvider } from 'mobile-ui/corvel/CorvelDSProvider';
import { gridInfo } from 'mobile-ui/grid/gridInfo';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Wraps every story, so that no story depends on where the catalogue is mounted. */
export function ThemeDecorator({ children }: PropsWithChildren) {
  return <CorvelDSProvider>{children}</CorvelDSProvider>;
}

/** Centres a story that is smaller than the screen. */
export function CenterView({ children }: PropsWithChildren) {
  return <View style={styles.center}>{children}</View>;
}

/** Draws the grid's columns as stripes behind a story. */
export function GridView({ children }: PropsWithChildren) {
  const { columns, columnSize, gutter } = gridInfo();
  return (
    <View style={[styles.grid, { paddingHorizontal: gutter }]}>
      <View style={styles.stripes}>
        {[...Array(columns).keys()].map((column) => (
          <View key={column} style={[styles.stripe, { width: columnSize }]} />
        ))}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.White },
  grid: { flex: 1, justifyContent: 'center', backgroundColor: Color.White },
  stripes: { position: 'absolute', inset: 0, flexDirection: 'row', justifyContent: 'space-evenly' },
  stripe: { opacity: 0.2, backgroundColor: defaultTheme().overlay },
});
