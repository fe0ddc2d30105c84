/*
 * Lays out a cell as an avatar, texts and a decoration in one row, with optional children below
 * and an error caption under the card. The props pass through almost whole to the parts, while
 * this component decides what concerns the cell as one: whether it can be pressed, whether it is
 * dimmed, and which border and corners it gets. Two things come from its surroundings: the list's
 * flag and the row's editing context.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { READ_BY_PARTS } from 'mobile-ui/layout/READ_BY_PARTS';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellAvatar } from './CellAvatar';
import { CellDecoration } from './CellDecoration';
import { CellTexts } from './CellTexts';
import { ErrorCaption } from './ErrorCaption';
import { partTestID } from './partTestID';
import { RowEditingContext } from './RowEditingContext';
import type { TableCardCellProps } from './TableCardCellProps';

/**
 * Spread after the label and the test ID but before `onPress`: the row still takes a press, while
 * the Tab key passes it by.
 */
const TOUCH_ONLY = { role: 'none', accessible: false, tabIndex: -1, ...READ_BY_PARTS } as const;

/** A row of a list, or a card on its own. */
export function TableCardCell<Data = undefined>({ onPress, children, ...cell }: TableCardCellProps<Data>) {
  const { selected, error, accessibilityLabel, selectionBorderColor = Color.Primary, testID } = cell;
  const isRowEdited = useContext(RowEditingContext);
  // Outside an edited row the context is false, so `onPress` alone decides. Inside one the cell
  // gives up being a button, even with a handler.
  const isButton = onPress !== undefined && !isRowEdited;
  // A loading cell is blocked and dimmed just like a disabled one; `aria-busy` is what tells them
  // apart. Only the main row is dimmed, not the `children` below it.
  const isBlocked = Boolean(cell.disabled || cell.loading);
  // Undefined for a card on its own, which therefore has round corners in every state. In a list,
  // a plain cell is square and one with an error is round.
  const isInList = cell.__InsideContainerContext__;
  const hasSelectionBorder = selected && cell.selectionStyle === 'border';
  // In a list only a cell with a visible border needs round corners: the list's own would cut off square ones.
  const corners = isInList && !error && !hasSelectionBorder ? null : styles.rounded;

  // When the cell is a button, the outer view gives up the label, so that it is not set on two
  // nested elements.
  return (
    <>
      <View
        accessibilityLabel={isButton ? undefined : accessibilityLabel}
        testID={testID}
        style={[
          styles.card,
          corners,
          hasSelectionBorder && { borderColor: selectionBorderColor },
          Boolean(error) && styles.failed,
          cell.containerStyle,
        ]}
      >
        <MaybeTouchable
          condition={isButton}
          disabled={isBlocked}
          accessibilityLabel={accessibilityLabel}
          aria-selected={selected}
          aria-busy={cell.loading}
          testID={partTestID(testID, 'touchable')}
          style={[styles.touchable, corners]}
          data={cell.data}
          {...(cell.holdsButton && TOUCH_ONLY)}
          onPress={onPress}
        >
          <View
            testID={partTestID(testID, 'inner-container')}
            style={[styles.row, isBlocked && styles.dimmed, cell.innerContainerStyle]}
          >
            <CellAvatar avatar={cell.avatar} avatarWidth={cell.avatarWidth} testID={testID} />
            <CellTexts {...cell} />
            <CellDecoration {...cell} />
          </View>
          {children ? <View style={styles.children}>{children}</View> : null}
        </MaybeTouchable>
      </View>
      <ErrorCaption error={error} style={isInList && styles.captionInList} testID={testID} />
    </>
  );
}

/** A list keeps only children with this `displayName`, so a component that wraps a cell must copy it. */
TableCardCell.displayName = 'ListTable-CardCell';

/**
 * The card has a border even when nothing is marked, in the colour of its background. Selection
 * and errors only recolour it, so the content does not shift by a pixel. `failed` comes later in
 * the style list and wins over the selection colour.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Color.Background[0], backgroundColor: Color.Background[0] },
  rounded: { borderRadius: unit(1) },
  failed: { borderColor: Color.Semantic.Danger },
  // The focus ring lies inside, where the list does not clip it.
  touchable: { overflow: 'hidden', outlineOffset: -2 },
  row: { flexDirection: 'row', paddingVertical: unit(2), paddingHorizontal: unit(2.8) },
  captionInList: { marginBottom: unit(1), marginHorizontal: unit(2.8) },
  dimmed: { opacity: 0.5 },
  children: { paddingHorizontal: unit(2.62), paddingBottom: unit(2.62) },
});
