import { useMiniPlayerRoom } from 'app/components/content/useMiniPlayerRoom';
import { TabPage } from 'app/components/top-tabs/TabPage';
import type { PropsWithChildren } from 'react';

/** One of the app's tabs, which leaves room for the mini player. */
export function TabScene({ children }: PropsWithChildren) {
  const paddingBottom = useMiniPlayerRoom();
  return <TabPage style={{ paddingBottom }}>{children}</TabPage>;
}
