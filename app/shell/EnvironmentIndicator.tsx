import { EnvironmentIndicatorColor } from 'app/config/environment/EnvironmentIndicatorColor';
import { EnvironmentsNames } from 'app/config/environment/EnvironmentsNames';
import { StyleSheet, View } from 'react-native';

/** A thin bar that marks every build but the production one. */
export function EnvironmentIndicator({ environment }: { environment?: string }) {
  if (!environment || environment === EnvironmentsNames.Production) return null;
  const backgroundColor = EnvironmentIndicatorColor[environment];
  return <View testID="environment-indicator-view" style={[styles.bar, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, zIndex: 9999999, pointerEvents: 'none' },
});
