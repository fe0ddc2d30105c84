/*
 * Draws the two sheets and the bulk panel that the editable lists share. What is showing and what
 * is selected is read from the table state, while the menus' contents and the bulk callback arrive
 * as props. `Menu` translates its flag into calls on the sheet's handle and reports a choice or a
 * close back through `onHide`.
 */
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import type { IModalPortalHandle } from 'mobile-ui/portal/ModalPortal';
import { useEffect, useRef } from 'react';
import { BulkEditActionsBottomPanel } from './BulkEditActionsBottomPanel';
import type { SwipeOption } from './SwipeOption';
import { SwipeOptionsModal } from './SwipeOptionsModal';
import { useEditableTable } from './useEditableTable';
import type { IMenu, IOverlayContents } from './useEditingState';

export function EditingOverlays({ swipeOptions, contextMenu, onBulkAction }: IOverlayContents) {
  const table = useEditableTable();
  const runBulkAction = useSingleFlight((id: string) => onBulkAction?.(id, table.selectedItems));

  return (
    <>
      <Menu menu={swipeOptions} isShowing={table.swipeOptionsShowing} onHide={table.hideSwipeOptions} />
      <BulkEditActionsBottomPanel
        active={table.editing}
        actions={table.bulkActions}
        selectedItemsCount={table.selectedItems.length}
        onAction={runBulkAction}
      />
      <Menu menu={contextMenu} isShowing={table.contextMenuShowing} onHide={table.hideContextMenu} />
    </>
  );
}

interface IMenuProps {
  menu: IMenu | undefined;
  isShowing: boolean;
  onHide: () => void;
}

function Menu({ menu, isShowing, onHide }: IMenuProps) {
  const sheet = useRef<IModalPortalHandle>(null);

  // The sheet opens and closes by method calls, not by a prop, so each change of the flag is
  // passed on after rendering.
  useEffect(() => {
    if (isShowing) sheet.current?.open();
    else sheet.current?.close();
  }, [isShowing]);

  function choose(option: SwipeOption) {
    // The entries can still be pressed while the sheet closes.
    if (!isShowing) return;
    // The choice may open the other sheet, as a context entry for an 'options' action does. Each
    // menu has its own `onHide`, so hiding this one does not ask the other to close.
    menu?.onSelectItem(option);
    onHide();
  }

  return <SwipeOptionsModal ref={sheet} options={menu?.options} onSelectItem={choose} onClose={onHide} />;
}
