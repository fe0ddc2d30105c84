/*
 * Builds a list of sample cells: links with an arrow, toggles, avatars, a cell with children, and
 * the loading and disabled states. The toggles keep their values in state, so this is a hook and
 * must be called from a component or another hook. The caller receives keyed elements and decides
 * what to put around them.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const { CardCell } = ListTable;
const CARD_BRAND =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAACAAAAAUCAMAAADbT899AAAADFBMVEX////bRkn8q0H/a2EUlLmbAAAATElEQVR42mNggANGRhiLiYkBAzBCAUgWArBKMzIyMzMxYSpBlsemAlUeiwpCCtDlMVRQrABTHk0FQQV0cCQVQpJwZBGObsIJBk+SAwBHjANVxhPLkwAAAABJRU5ErkJggg==';
/**
 * Each text is the key of its row in the cell with children, so no two may be equal.
 */
const BENEFITS = ['Primeira sessão gratuita', 'Desconto em todas as sessões', 'Biblioteca completa'];
/**
 * Spread into every cell that shows an arrow. Its handler does nothing, so pressing such a cell
 * has no effect in a story.
 */
const link = { decorationIndicator: 'arrow', onPress: () => {} } as const;
const plan = { title: 'Plano selecionado', body: 'Membership Anual' };

/**
 * Pairs a state value with the toggle props of a cell, so spreading the result is enough to
 * connect them. The argument counts only on the first render; later the stored value is used.
 */
function useToggle(isOnAtFirst: boolean) {
  const [toggleValue, onToggleValueChange] = useState(isOnAtFirst);
  return { decorationIndicator: 'toggle', toggleValue, onToggleValueChange } as const;
}

/** The same cells for the list and for the single cards. */
export function useSampleCells() {
  // The first toggle starts off and the other two on. Each has its own state, and the calls must
  // stay unconditional and in this order, as React matches hooks by position.
  const first = useToggle(false);
  const second = useToggle(true);
  const third = useToggle(true);
  const ticket = <Icon name={IconName.Ticket} size={unit(3)} color={Color.Text.MediumGray} />;

  // In the cells that combine two spreads, plan gives the texts and the second object the
  // decoration. Their names do not overlap, so the order of the spreads does not matter.
  return [
    <CardCell key="arrow" title="Métodos de pagamento" {...link} />,
    <CardCell key="body" {...plan} {...link} />,
    <CardCell key="off" {...plan} {...first} />,
    <CardCell key="on" {...plan} {...second} />,
    <CardCell key="picture" title="5345 ****" avatar={CARD_BRAND} decorationIndicator="check" />,
    <CardCell key="icon" title="Adicionar cupom" avatar={ticket} />,
    <CardCell key="primary" title="Title with primary color" titleVariation="primary" {...link} />,
    <CardCell
      key="children"
      title="With children"
      body="Por R$ 99,00 ao ano você desfruta de todos os benefícios"
      {...third}
    >
      {BENEFITS.map((benefit) => (
        <View key={benefit} style={styles.benefit}>
          <Icon name={IconName.Check} size={unit(2.3)} />
          <Text.Body2>{benefit}</Text.Body2>
        </View>
      ))}
    </CardCell>,
    <CardCell key="loading" title="Loading" loading {...link} />,
    <CardCell key="disabled" title="Disabled" disabled {...link} />,
  ];
}

const styles = StyleSheet.create({ benefit: { flexDirection: 'row', gap: unit(2), marginTop: unit(1.5) } });
