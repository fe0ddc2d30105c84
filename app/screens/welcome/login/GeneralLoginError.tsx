import type { ErrorCodeEntry } from 'app/components/forms/FormErrors';
import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { LoginLink } from './LoginLink';

const OFFICE_APP = 'LumoOffice';

/** A failure that belongs to neither field. A professional is also shown the way to their own app. */
export function GeneralLoginError({ error }: { error: string | ErrorCodeEntry }) {
  const officeUrl = typeof error === 'string' ? undefined : error.officeUrl;

  return (
    <View style={styles.block}>
      <Text.Body2 role="alert" align="center" height={20} color={Color.Semantic.Danger}>
        {typeof error === 'string' ? error : I18n.t(error.i18n)}
      </Text.Body2>
      {!!officeUrl && <LoginLink text={I18n.t('UTILS.DOWNLOAD', { app: OFFICE_APP })} url={officeUrl} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', marginTop: unit(1) } });
