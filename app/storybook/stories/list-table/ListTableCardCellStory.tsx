/*
 * Shows the sample cells by themselves, with no ListTable.Container around them; the gap comes
 * from a plain View.
 */
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { useSampleCells } from './useSampleCells';

export function ListTableCardCellStory() {
  const cells = useSampleCells();
  return (
    <Story>
      <View style={styles.cards}>{cells}</View>
    </Story>
  );
}

const styles = StyleSheet.create({ cards: { gap: unit(2) } });
