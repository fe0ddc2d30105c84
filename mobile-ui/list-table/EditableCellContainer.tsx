/*
 * Composes an editable row around its children. `useRowSwipe` yields one `swipe` object on which
 * the buttons, the `Swipeable`, the layout measurement and the press outside all act, so they
 * share one position. Editing mode and the menu come from the shared table state. The selection is
 * looked up by `data`, and the circle and the overlay call the same `toggle`.
 */
import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { DetectPressOutSideAnimatedView } from './DetectPressOutSideAnimatedView';
import type { EditableAction } from './EditableAction';
import { EditableSwipeButton } from './EditableSwipeButton';
import { BUTTON_WIDTH } from './editingMeasures';
import { RowEditingContext } from './RowEditingContext';
import { RowMenuButton } from './RowMenuButton';
import type { ISwipeListeners, RowSwipe } from './RowSwipe';
import { runAction } from './runAction';
import { SelectorButton } from './SelectorButton';
import { Swipeable } from './Swipeable';
import type { SwipeOption } from './SwipeOption';
import { useEditableTable } from './useEditableTable';
import { useEditingSlide } from './useEditingSlide';
import { useRowSelection } from './useRowSelection';
import { useRowSwipe } from './useRowSwipe';

interface IEditableCellContainerProps extends ISwipeListeners {
  data: unknown;
  /** What a screen reader calls the row. */
  name?: string;
  /** From left to right. */
  actions?: readonly EditableAction[];
  /**
   * The width of a single button, not of all of them together.
   */
  rightButtonWidth?: number;
  /** A swipe beyond the buttons runs the last action. */
  commitRightActive?: boolean;
  /**
   * Without it, the row can be swiped on iOS only.
   */
  useSwipeableOnAndroid?: boolean;
  contextActions?: readonly SwipeOption[];
  contextActionSelected?: (option: SwipeOption, data: unknown) => unknown;
  onSwipeableRef?: Ref<RowSwipe>;
  testID?: string;
  children: ReactNode;
}

const SELECTOR_WIDTH = unit(8);

/** Gives a cell its swipe buttons, its menu and, while the app is editing, its selection circle. */
export function EditableCellContainer({
  data,
  name,
  actions = [],
  rightButtonWidth = BUTTON_WIDTH,
  commitRightActive = false,
  useSwipeableOnAndroid = false,
  contextActions,
  contextActionSelected,
  onSwipeableRef,
  testID = 'editable-cell',
  children,
  ...listeners
}: IEditableCellContainerProps) {
  const { editing, setContextMenu } = useEditableTable();
  const { isSelected, toggle } = useRowSelection(data);
  const selector = useEditingSlide(editing);

  const lastAction = actions.at(-1);
  // The width covers all buttons: three actions give three times `rightButtonWidth`. An 'options'
  // action gets no stretch job, because it needs a choice from the sheet before it can run.
  const [swipe, { isDragging, isStretched, collapsesFrom }] = useRowSwipe({
    ...listeners,
    buttonsWidth: rightButtonWidth * actions.length,
    canStretch: commitRightActive,
    stretchJob: lastAction && lastAction.type !== 'options' ? () => runAction(lastAction, data) : undefined,
  });
  // The ref receives the swipe object, not the view, so that a parent can open or recenter the
  // row.
  useImperativeHandle(onSwipeableRef, () => swipe, [swipe]);

  // Without actions there is nothing to uncover. A row that cannot swipe draws its cell directly,
  // but can still have its menu button.
  const canSwipe = actions.length > 0 && (os.name === 'ios' || useSwipeableOnAndroid);
  // At progress 0 the negative margin cancels the selector's width, so it takes no room; at 1 the
  // cell has moved aside by unit(8).
  const selectorMargin = selector.progress.interpolate({ inputRange: [0, 1], outputRange: [-SELECTOR_WIDTH, 0] });
  // An undefined height leaves the row to its contents. During a collapse the height is a product:
  // from 80, a factor of 0.25 gives 20.
  const height = collapsesFrom === undefined ? undefined : Animated.multiply(swipe.heightFactor, collapsesFrom);

  // While editing, the overlay catches presses that would otherwise reach the children and toggles
  // the selection instead. It is kept from screen readers and the tab order, since the selector
  // button already offers them the same choice.
  const cell = (
    <RowEditingContext value={editing}>
      {children}
      {editing && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID={`${testID}-editing-selector-overlay-toggle`}
          style={StyleSheet.absoluteFill}
          onPress={toggle}
        />
      )}
    </RowEditingContext>
  );

  const buttons = actions.map((action, index) => (
    <EditableSwipeButton
      key={action.id}
      action={action}
      data={data}
      swipe={swipe}
      index={index}
      count={actions.length}
      rightButtonWidth={rightButtonWidth}
      testID={`${testID}-swipe-button-${action.id}`}
    />
  ));

  // Each layout reports the row's current size to the swipe, and a press elsewhere recenters the
  // row. The selector is left out while the row is stretched. The menu button needs at least one
  // action besides `contextActions`.
  return (
    <DetectPressOutSideAnimatedView
      testID={testID}
      style={[styles.row, { height }]}
      onLayout={({ nativeEvent }) => swipe.setSize(nativeEvent.layout)}
      onPressOutSide={() => swipe.recenter()}
    >
      {selector.isInSight && !isStretched && (
        <Animated.View testID={`${testID}-edit-selector`} style={[styles.selector, { marginLeft: selectorMargin }]}>
          <SelectorButton
            selected={isSelected}
            disabled={!editing}
            accessibilityLabel={name}
            testID={`${testID}-edit-selector-button`}
            onSelected={toggle}
          />
        </Animated.View>
      )}
      <View style={styles.body}>
        {canSwipe ? (
          <Swipeable swipe={swipe} isDragging={isDragging} rightButtons={buttons} testID={`${testID}-swipeable`}>
            {cell}
          </Swipeable>
        ) : (
          cell
        )}
      </View>
      {lastAction && contextActions && (
        <RowMenuButton
          rowName={name}
          testID={`${testID}-edit-menu`}
          onPress={() => setContextMenu(contextActions, (option) => contextActionSelected?.(option, data))}
        />
      )}
    </DetectPressOutSideAnimatedView>
  );
}

/**
 * Hiding the overflow clips the selector while its margin is negative, and the contents while the
 * row's height shrinks.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  selector: { width: SELECTOR_WIDTH },
  body: { flex: 1 },
});
