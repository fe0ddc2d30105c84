import { I18n } from 'app/config/translations/I18n';
import { unit } from 'mobile-ui/grid/unit';
import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { ActivityIndicator, StyleSheet } from 'react-native';

export function Waiting() {
  return <ActivityIndicator size="large" color={CTA_COLOR} aria-label={I18n.t('UTILS.LOADING')} style={styles.room} />;
}

const styles = StyleSheet.create({ room: { marginVertical: unit(3) } });
