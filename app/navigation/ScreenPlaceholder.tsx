import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { StyleSheet, View } from 'react-native';

/** Fills a route that has no screen to show yet. */
export function ScreenPlaceholder() {
  return (
    <View style={styles.screen}>
      <LoadingSpinner />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
