/*
 * Draws the indicator of a cell: a spinner, an element from the caller, or an arrow, check mark or
 * toggle. The cases are tested in that order, so loading hides the others and a caller's element
 * is not replaced by the check mark. What is chosen goes through `inBox`, which applies the
 * alignment and a test id.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { cellName } from './cellName';
import { partTestID } from './partTestID';
import type { TableCardCellProps } from './TableCardCellProps';
import { Toggle } from './Toggle';

type Cell = Omit<TableCardCellProps, 'onPress'>;

/**
 * These are values for `justifyContent`, which acts vertically here because a view lays out its
 * children in a column by default.
 */
const alignmentToFlex = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

export function CellDecoration(cell: Cell) {
  const { decorationIndicator = 'none', decorationAlignment = 'center', selectionStyle = 'check', testID } = cell;

  const inBox = (part: string, content: ReactNode) => (
    <View
      testID={partTestID(testID, part)}
      style={[styles.box, { justifyContent: alignmentToFlex[decorationAlignment] }]}
    >
      {content}
    </View>
  );

  if (cell.loading) {
    return inBox(
      'loading',
      <ActivityIndicator
        color={Color.Primary}
        aria-label={mobileUITranslation('LOADING')}
        testID={partTestID(testID, 'loading-indicator')}
      />,
    );
  }
  // The default replaces only `undefined`, so an explicit `null` gets here and leaves out the box,
  // even for a selected cell. The string 'none' goes on, as a selection can still turn it into a
  // check mark.
  if (!decorationIndicator) return null;
  if (typeof decorationIndicator !== 'string') return inBox('indicator', decorationIndicator);

  // A selected cell with 'toggle' shows 'check' by default, but keeps its toggle when
  // `selectionStyle` is 'border'.
  const kind = cell.selected && selectionStyle === 'check' ? 'check' : decorationIndicator;
  return inBox('indicator-container', renderDecorationContents(kind, cell));
}

function renderDecorationContents(kind: 'none' | 'arrow' | 'toggle' | 'check', cell: Cell) {
  const testID = partTestID(cell.testID, `indicator-${kind}`);
  switch (kind) {
    case 'none':
      return null;
    case 'arrow':
      return <Icon name={IconName.RightAngle} color={Color.Text.MediumGray} size={unit(3)} testID={testID} />;
    case 'check':
      // The icon shows the selection only to the eye, so the view around it carries a label for
      // screen readers.
      return (
        <View accessible role="img" aria-label={mobileUITranslation('LIST.SELECTED')} testID={testID}>
          <Icon name={IconName.Check} color={Color.Semantic.Success} size={unit(3)} />
        </View>
      );
    case 'toggle':
      return (
        <Toggle
          value={cell.toggleValue}
          disabled={cell.disabled}
          accessibilityLabel={cellName(cell)}
          testID={testID}
          onValueChange={cell.onToggleValueChange}
        />
      );
  }
}

const styles = StyleSheet.create({ box: { flexShrink: 1, alignItems: 'flex-end' } });
