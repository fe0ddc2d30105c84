import { I18n } from 'app/config/translations/I18n';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { TestIDs } from './TestIDs';

/** A spinner in the middle of its parent. */
export function DefaultLoading(props: ActivityIndicatorProps) {
  return (
    <View style={styles.center}>
      <ActivityIndicator
        color={LightThemeColors.Primary}
        aria-label={I18n.t('MOBILE_UI.LOADING')}
        testID={TestIDs.Loading}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
