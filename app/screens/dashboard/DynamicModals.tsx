import { useActionAlert } from 'app/components/alerts/useActionAlert';
import type { ModalPresentation } from 'app/services/dashboard/ModalPresentation';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useState } from 'react';
import { ModalPresenterHtml } from './modals/ModalPresenterHtml';
import { useModalPresenterViewModel } from './modals/useModalPresenterViewModel';
import { widgetDataListSelector } from './modals/widgetDataListSelector';

/** The pages that the home's layout asks to show, above every screen. They take turns with the app's own prompts. */
export function DynamicModals() {
  const modals = useAppSelector(widgetDataListSelector);
  useEndTurnOfVanished(modals);
  return modals.map((modal) => <Presenter key={modal.id} modal={modal} />);
}

function Presenter({ modal }: { modal: ModalPresentation }) {
  const { isVisible, isOver, onAction } = useModalPresenterViewModel(modal);
  const { url, testID } = modal.content;
  return isOver ? null : <ModalPresenterHtml url={url} isVisible={isVisible} onAction={onAction} testID={testID} />;
}

/** A reload hides an open modal. If the new layout lacks it, its turn ends, so that the other prompts get theirs. */
function useEndTurnOfVanished(modals: ModalPresentation[]): void {
  const { scheduledAlerts } = useActionAlert();
  const isLoading = useAppSelector(({ dashboard }) => dashboard.isLoading);
  const [knownIds] = useState(() => new Set<string>());

  useEffect(() => {
    if (isLoading) return;
    const ids = modals.map(({ id }) => id);
    for (const id of ids) knownIds.add(id);
    for (const id of knownIds) if (!ids.includes(id)) scheduledAlerts.get(id)?.close?.();
  }, [modals, isLoading, scheduledAlerts, knownIds]);
}
