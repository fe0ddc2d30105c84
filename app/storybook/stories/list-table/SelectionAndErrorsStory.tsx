/*
 * Shows list cells that are selected, emphasised or in error, alone and inside containers. Only
 * the first two cells react to a press; the others have fixed props. An error is given either as a
 * message or as a bare flag, and the flag is used where the container already carries the message.
 */
import { Story } from 'app/storybook/Story';
import { unit } from 'mobile-ui/grid/unit';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * The state holds the name of one selection style, and each of the two cells compares its own with
 * it, so choosing one deselects the other. 'border' is selected at first. Because setChosen is the
 * press handler itself, the cell's data must be the same value as its style.
 */
export function SelectionAndErrorsStory() {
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
      </View>
      <ListTable.Container title="With a title and an error" error="Este cupom já foi usado.">
        <ListTable.CardCell title="Adicionar cupom" error />
      </ListTable.Container>
      <ListTable.Container title="With borders on its cells">
        <ListTable.CardCell title="Pix" selected selectionStyle="border" />
        <ListTable.CardCell title="Boleto" />
        <ListTable.CardCell title="Cartão de crédito" error="Não conseguimos usar este cartão." />
      </ListTable.Container>
    </Story>
  );
}

const styles = StyleSheet.create({ cards: { gap: unit(2) } });
