import { useNavigation } from '@react-navigation/native';
import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

/** Shown when a screen's code could not be fetched. It belongs to the start script, so it stays plain. */
export function ScreenNotLoaded({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <Text.Headline3 role="heading" align="center">
        {I18n.t('ERROR_STATE.TITLE')}
      </Text.Headline3>
      <Text.Body1 align="center" color={Color.Text.MediumGray}>
        {I18n.t('ERROR_STATE.MESSAGE')}
      </Text.Body1>
      <Touchable style={styles.button} backgroundColor={Color.Primary} onPress={onRetry}>
        <Text.Subtitle3 color={Color.White}>{I18n.t('ERROR_STATE.RETRY_LABEL')}</Text.Subtitle3>
      </Touchable>
      {navigation.canGoBack() && (
        <Touchable style={styles.button} onPress={() => navigation.goBack()}>
          <Text.Subtitle3 variation="link">{I18n.t('UTILS.BACK')}</Text.Subtitle3>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: unit(2), padding: unit(3) },
  button: { minHeight: unit(6), justifyContent: 'center', paddingHorizontal: unit(3), borderRadius: unit(1) },
});
