/*
 * Turns its children into the rows of one rounded card, with a title above and an error caption
 * below. Each child is first checked for being a card cell, then marked as part of a list, and
 * wrapped in an `EditableListRow` if the list is editable and has actions. A second pass over the
 * finished rows puts separators between them.
 */
import { isRecord } from 'app/utils/isRecord';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { Children, cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cellName } from './cellName';
import { EditableListRow } from './EditableListRow';
import { ErrorCaption } from './ErrorCaption';
import { TableCardCell } from './TableCardCell';
import type { TableCardCellProps } from './TableCardCellProps';
import type { TableContainerProps } from './TableContainerProps';
import { useListEditing } from './useListEditing';

/** Card cells as one card, under a title. */
export function TableContainer<Data = unknown>(list: TableContainerProps<Data>) {
  const { title, error, style, testID = 'table-list-container' } = list;
  useListEditing(list);

  // `Children.map` keeps the cells' keys: a collapsed row goes with its item, and the next item gets a row of its own.
  const rows = Children.map(list.children, (child, index) => {
    if (!isCardCell(child)) return null;
    const cell = cloneElement(child, { __InsideContainerContext__: true });
    // The index counts dropped children too: with cells at 0 and 2 and a `null` between them, the
    // IDs end in 0 and 2.
    const rowID = `${testID}-item-${index}`;
    return (
      <View testID={`${rowID}-container`}>
        {list.editable && list.editableActions ? (
          <EditableListRow
            list={list}
            data={cell.props.data}
            name={cellName(cell.props)}
            testID={`${rowID}-editable-cell`}
          >
            {cell}
          </EditableListRow>
        ) : (
          cell
        )}
      </View>
    );
  });

  // Rows that came back as `null` are already gone from `rows`, so `index > 0` puts no line above
  // the first visible row. The key has to sit on the fragment, the outermost element of each pair.
  return (
    <View testID={testID} style={style}>
      {title ? (
        <Text.Subtitle2 role="heading" testID={`${testID}-title`} style={styles.title}>
          {title}
        </Text.Subtitle2>
      ) : null}
      <View style={styles.card}>
        {rows?.map((row, index) => (
          <Fragment key={row.key}>
            {index > 0 && <View testID={`${testID}-separator`} style={styles.separator} />}
            {row}
          </Fragment>
        ))}
      </View>
      <ErrorCaption error={error} testID={testID} />
    </View>
  );
}

TableContainer.displayName = 'TableContainer';

function isCardCell(child: ReactNode): child is ReactElement<TableCardCellProps> {
  if (!isValidElement(child)) return false;
  const component: unknown = child.type;
  // An HTML tag or a fragment has a string or a symbol as its type, and `in` would throw on
  // either. Objects are let through because `memo` components are objects, not functions.
  if (typeof component !== 'function' && !isRecord(component)) return false;
  return 'displayName' in component && component.displayName === TableCardCell.displayName;
}

const styles = StyleSheet.create({
  title: { marginBottom: unit(1.4) },
  card: { borderRadius: unit(1), overflow: 'hidden', backgroundColor: Color.Background[0] },
  separator: { height: 1, marginHorizontal: unit(2.8), backgroundColor: Color.Grays[400] },
});
