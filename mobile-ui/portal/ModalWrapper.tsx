import { Fragment, type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { portals } from './portals';

/** The host of every `Portal`. The app mounts one, and each open sheet brings its own. */
export function ModalWrapper({ children }: { children?: ReactNode }) {
  // Taken before the children render, so that a host inside this one always ranks higher.
  const [rank] = useState(portals.nextRank);
  return (
    <View style={styles.host}>
      {children}
      <Outlet rank={rank} />
    </View>
  );
}

function Outlet({ rank }: { rank: number }) {
  const { hosts, contents } = useSyncExternalStore(portals.subscribe, portals.getState);
  useLayoutEffect(() => portals.addHost(rank), [rank]);
  if (Math.max(...hosts) !== rank) return null;
  return Object.entries(contents).map(([key, content]) => <Fragment key={key}>{content}</Fragment>);
}

const styles = StyleSheet.create({ host: { flex: 1 } });
