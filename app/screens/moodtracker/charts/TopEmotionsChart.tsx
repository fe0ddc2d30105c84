import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { ChartsContainer, type IChartCardProps } from './ChartsContainer';

interface ITopEmotionsChartProps extends IChartCardProps {
  /** The columns, each with its most frequent emotion first. */
  dataset?: { label: string; emotions: string[] }[];
  /** How many rows every column has, filled or not. */
  minSize: number;
}

export function TopEmotionsChart({ dataset = [], minSize, ...card }: ITopEmotionsChartProps) {
  if (dataset.length === 0) return null;
  const rows = Array.from({ length: minSize }, (_, row) => row);
  return (
    <ChartsContainer {...card}>
      <View style={styles.table} testID="TopEmotionsChart-Container">
        {dataset.map(({ label, emotions }, column) => (
          <View key={label} style={styles.column} testID={`TopEmotionsChart-Group-${column}`}>
            <Text.Subhead color={Color.Text.MediumGray} style={styles.label}>
              {label}
            </Text.Subhead>
            {rows.map((row) => (
              <View
                key={row}
                style={[styles.row, column % 2 === 1 && styles.darkRow]}
                testID={`TopEmotionsChart-GroupItem-${column}-${row}`}
              >
                <View style={styles.rank}>
                  <Text.Caption color={Color.Majorelle[900]}>{row + 1}</Text.Caption>
                </View>
                <Text.Subhead numberOfLines={1} color={Color.Majorelle[900]} style={styles.column}>
                  {emotions[row]}
                </Text.Subhead>
              </View>
            ))}
          </View>
        ))}
      </View>
    </ChartsContainer>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row' },
  column: { flex: 1 },
  label: { marginBottom: unit(1) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(1),
    padding: unit(1.25),
    borderBottomWidth: 1,
    borderColor: Color.Majorelle[100],
    backgroundColor: Color.Majorelle[200],
  },
  darkRow: { backgroundColor: Color.Majorelle[400] },
  rank: {
    width: unit(2.5),
    height: unit(2.5),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1.25),
    backgroundColor: Color.White,
  },
});
