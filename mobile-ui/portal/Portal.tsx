import { type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { portals } from './portals';

/**
 * Draws its children above every screen and sheet, in the topmost `ModalWrapper`; in place when there is none.
 * They see the contexts of that host, not those around the portal.
 */
export function Portal({ children }: { children: ReactNode }) {
  const id = useId();
  const hasHost = useSyncExternalStore(portals.subscribe, () => portals.getState().hosts.length > 0);
  useLayoutEffect(() => portals.show(id, children), [id, children]);
  useLayoutEffect(() => () => portals.remove(id), [id]);
  return hasHost ? null : children;
}
