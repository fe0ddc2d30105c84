import { I18n } from 'app/config/translations/I18n';
import { useColor } from 'mobile-ui/colors/useColor';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Fills a route that has no screen to show yet. */
export function ScreenPlaceholder() {
  const color = useColor('Primary');
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color={color} aria-label={I18n.t('UTILS.LOADING')} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
