import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSampleCells } from './useSampleCells';

export function ListTableCardCellStory() {
  const cells = useSampleCells();
  const [chosen, setChosen] = useState('border');

  return (
    <Story>
      <View style={styles.cards}>
        {(['border', 'check'] as const).map((style) => (
          <ListTable.CardCell
            key={style}
            data={style}
            title={`Selected by a ${style}`}
            selectionStyle={style}
            selected={chosen === style}
            onPress={setChosen}
          />
        ))}
        <ListTable.CardCell
          title="A strong title with a dot, long enough for a second line"
          body="The arrow stands at the top"
          titleStrong
          emphasisCircle
          decorationIndicator="arrow"
          decorationAlignment="top"
        />
        <View>
          <ListTable.CardCell title="With an error" error="Não conseguimos usar este cartão." />
        </View>
        {cells}
      </View>
    </Story>
  );
}

const styles = StyleSheet.create({ cards: { gap: unit(2) } });
