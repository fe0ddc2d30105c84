import { Fragment, type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { portals } from './portals';

/** The host of every `Portal`. The app mounts one, and each open sheet brings its own. */
export function ModalWrapper({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.host}>
      {children}
      <Outlet />
    </View>
  );
}

function Outlet() {
  const id = useId();
  const { hosts, contents } = useSyncExternalStore(portals.subscribe, portals.getState);
  useLayoutEffect(() => portals.addHost(id), [id]);
  if (hosts.at(-1) !== id) return null;
  return Object.entries(contents).map(([key, content]) => <Fragment key={key}>{content}</Fragment>);
}

const styles = StyleSheet.create({ host: { flex: 1 } });
