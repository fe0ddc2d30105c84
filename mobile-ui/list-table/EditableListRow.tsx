/*
 * Connects one row to the settings of its list and to the shared editing state. The container's
 * swipe events set and clear the table's `swiping` and `swipeActive` flags. The menu either
 * repeats the swipe actions, and then `runChosenAction` carries out the choice, or shows the
 * list's own entries with the list's own handler.
 */
import type { ReactNode } from 'react';
import { EditableCellContainer } from './EditableCellContainer';
import { runAction } from './runAction';
import type { SwipeOption } from './SwipeOption';
import type { TableContainerProps } from './TableContainerProps';
import { useEditableTable } from './useEditableTable';

interface IEditableListRowProps {
  list: TableContainerProps;
  data: unknown;
  name: string | undefined;
  testID: string;
  children: ReactNode;
}

/** An editable row with its list's actions and menu, whose swipes are reported to the editing state. */
export function EditableListRow({ list, ...row }: IEditableListRowProps) {
  const table = useEditableTable();
  const { editableActions: actions = [] } = list;

  function runChosenAction({ id }: SwipeOption, data: unknown) {
    // A menu entry carries no function, so its action is found again by id. Ids must therefore be
    // unique within the list; without a match nothing runs.
    const action = actions.find((other) => other.id === id);
    if (action?.type === 'options') {
      table.displaySwipeOptions(action.options ?? [], (option) => runAction(action, data, option));
    } else if (action) {
      runAction(action, data);
    }
  }

  // Clears both flags, so that neither stays set on account of a row that is gone.
  function endSwipe() {
    table.setSwipeInactive();
    table.setStopSwiping();
  }

  const entries = list.useActionsAsContextActions
    ? actions.map(({ id, icon, text = '' }) => ({ id, icon, label: text }))
    : list.contextActions;
  // Depends on the same setting as `entries`, so that entries and handler match. Without a handler
  // no entries are passed on, and the container draws no menu button.
  const onChoice = list.useActionsAsContextActions ? runChosenAction : list.contextActionSelected;

  return (
    <EditableCellContainer
      {...row}
      actions={actions}
      commitRightActive={list.commitSwipeRightActive}
      contextActions={onChoice && entries}
      contextActionSelected={onChoice}
      onSwipeStart={table.setStartSwiping}
      onSwipeRelease={table.setStopSwiping}
      onSwipeComplete={table.setStopSwiping}
      onRightButtonsOpenComplete={table.setSwipeActive}
      onRightButtonsCloseComplete={table.setSwipeInactive}
      onDeleteItem={endSwipe}
    />
  );
}
