import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { ChartsContainer, type IChartCardProps } from './ChartsContainer';

interface IReasonsChartProps extends IChartCardProps {
  /** The reasons' names. */
  dataset?: string[];
  emotionLevel: keyof typeof colorsByLevel;
}

const colorsByLevel = {
  positive: { backgroundColor: Color.DarkTurquoise[100], color: Color.DarkTurquoise[900] },
  negative: { backgroundColor: Color.Bittersweet[100], color: Color.Bittersweet[900] },
};
const CHIP_HEIGHT = unit(5);
const CHIP_GAP = unit(1.5);

/** Two rows of chips at most; the rest is cut off. */
export function ReasonsChart({ dataset = [], emotionLevel, ...card }: IReasonsChartProps) {
  if (dataset.length === 0) return null;
  const { backgroundColor, color } = colorsByLevel[emotionLevel];
  return (
    <ChartsContainer {...card}>
      <View style={styles.chips} testID="ReasonsChart-Container">
        {dataset.map((name, index) => (
          <View key={name} style={[styles.chip, { backgroundColor }]} testID={`ReasonsChart-Chips-${index}`}>
            <Text.Subhead numberOfLines={1} color={color} testID={`ReasonsChart-Chips-${index}-text`}>
              {name}
            </Text.Subhead>
          </View>
        ))}
      </View>
    </ChartsContainer>
  );
}

const styles = StyleSheet.create({
  chips: {
    maxHeight: 2 * (CHIP_HEIGHT + CHIP_GAP),
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: CHIP_GAP,
    columnGap: unit(1),
    overflow: 'hidden',
  },
  chip: {
    height: CHIP_HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: unit(2),
    borderRadius: CHIP_HEIGHT / 2,
  },
});
