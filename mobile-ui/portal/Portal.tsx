import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import { type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { portals } from './portals';

interface IPortalProps {
  children: ReactNode;
}

/**
 * Draws its children above every screen and sheet, in the topmost `ModalWrapper`; in place when there is none.
 * They see the contexts of that host, not those around the portal. A screen's portals show only while that screen is
 * in front.
 */
export function Portal({ children }: IPortalProps) {
  return useIsScreenInFront() && <OpenPortal>{children}</OpenPortal>;
}

function OpenPortal({ children }: IPortalProps) {
  const id = useId();
  const hasHost = useSyncExternalStore(portals.subscribe, () => portals.getState().hosts.length > 0);
  useLayoutEffect(() => portals.show(id, children), [id, children]);
  useLayoutEffect(() => () => portals.remove(id), [id]);
  return hasHost ? null : children;
}
