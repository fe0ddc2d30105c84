/*
 * Builds a list of sample cells that covers the decorations, avatars and states of CardCell. It is
 * a hook, not a constant, because three of the cells have a working toggle whose value must be
 * kept between renders. Each component that calls it gets toggles of its own. The result is an
 * array of keyed elements that the caller can place in whatever parent it wants to show.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const { CardCell } = ListTable;
/**
 * Held inline as a data URI, so the picture is there without a request.
 */
const CARD_BRAND =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAACAAAAAUCAMAAADbT899AAAADFBMVEX////bRkn8q0H/a2EUlLmbAAAATElEQVR42mNggANGRhiLiYkBAzBCAUgWArBKMzIyMzMxYSpBlsemAlUeiwpCCtDlMVRQrABTHk0FQQV0cCQVQpJwZBGObsIJBk+SAwBHjANVxhPLkwAAAABJRU5ErkJggg==';
const CHECK =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAABIAAAASCAYAAABWzo5XAAABZklEQVQ4y5WUsU4CQRCGv10UqA4bC0NCow0UdPAE2mqhCYUx0trZ8Qw+gYWVJQkUJr6ArSQUJlJxFhByJDZyiYl3gGtzm2yOvfOY7m5mvvlnd2eE565z2K0LEPz8nhSK8gsYRP/vgGE8WFhAXaChlKokFEAI0QdaaaCPNEAMNgEutDppKskKAYhie/pbGpDzrJAYrKtbayilXreFxNpsSqCTNWEyXia5OnJbSBgo3+KuSqBqSzKrT8ZLXp6/WYZqNp+uHMtZ1aQNopO0gt7Dgk9vlapYjt+Dks3x9OiX3VE4694vHICza2d2WMuXK0e7G7FhoHzhuete/Oq1Kq1i/2CH1k3JzxeEYysqhOgLz13nlFIbujUM4Op2L7UtIURTj4j1QYaB8ufTlWNrx4CMgLo5a29KqRpbWARpA0Pz1tqRI5NF76mNZWiHQD1aEf8p6ReK8hhjL4mExXYKXGLspWhtDEhYbH+gfbwoJMZ+tQAAAABJRU5ErkJggg==';
/**
 * The empty handler gives the cell something to call on a press without any effect. The const
 * assertion keeps 'arrow' as a literal type; as a plain string it would no longer match a fixed
 * set of indicators.
 */
const link = { decorationIndicator: 'arrow', onPress: () => {} } as const;
/**
 * Shared by three cells, so that they differ only in what stands beside the text.
 */
const plan = { title: 'Plano selecionado', body: 'Membership Anual' };

/**
 * Returns its state under the prop names of CardCell, so the result can be spread straight into a
 * cell. The setter is handed over as it is and stores the value the cell reports.
 */
function useToggle(isOnAtFirst: boolean) {
  const [toggleValue, onToggleValueChange] = useState(isOnAtFirst);
  return { decorationIndicator: 'toggle', toggleValue, onToggleValueChange } as const;
}

/** The same cells for the list and for the single cards. */
export function useSampleCells() {
  // One call for each toggle, so that switching one leaves the others alone. These are hooks: they
  // must run in the same order on every render and cannot move into a condition or a loop of
  // changing length.
  const first = useToggle(false);
  const second = useToggle(true);
  const third = useToggle(true);
  const ticket = <Icon name={IconName.Ticket} size={unit(3)} color={Color.Text.MediumGray} />;

  // The order here is the order on screen. The keys are needed because React receives an array,
  // and they must stay distinct when a cell is added.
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
      body="Por R$99,00 ao ano você desfruta de todos os benefícios"
      {...third}
    >
      <View style={styles.childrenContainer}>
        <Benefit />
        <Benefit />
        <Benefit />
      </View>
    </CardCell>,
    <CardCell key="loading" title="Loading" loading {...link} />,
    <CardCell key="disabled" title="Disabled" disabled {...link} />,
  ];
}

/**
 * One row of the cell with children: a check picture and a text. The picture has a fixed size and
 * the text takes the width that is left, so a long text wraps beside the picture instead of
 * pushing past the edge.
 */
function Benefit() {
  return (
    <View style={styles.listItem}>
      <VelmoriImage source={{ uri: CHECK }} style={styles.check} />
      <Text.Body2 disabled style={styles.benefit}>
        Primeira sessão com qualquer profissional gratuita
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  childrenContainer: { marginTop: unit(0.5) },
  listItem: { flexDirection: 'row', marginTop: unit(1.5) },
  check: { width: unit(2.3), height: unit(2.3), marginRight: unit(2) },
  benefit: { flex: 1 },
});
