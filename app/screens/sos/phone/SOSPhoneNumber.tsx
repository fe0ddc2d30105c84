import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface ISOSPhoneNumberProps {
  /** The server already had a number. */
  hasPhoneNumber: boolean;
  phoneNumber: string;
  phoneInvalid: string | false;
  onChangePhoneNumber: (phoneNumber: string) => void;
}

export function SOSPhoneNumber({
  hasPhoneNumber,
  phoneNumber,
  phoneInvalid,
  onChangePhoneNumber,
}: ISOSPhoneNumberProps) {
  const t = useTranslation('COORDINATED_CARE_JOURNEY.SOS.FIRST_STAGE');
  return (
    <View style={styles.block}>
      {!hasPhoneNumber && <Text.Body2 weight="bold">{t('PHONE_INFO_TEXT')}</Text.Body2>}
      <VelmoriPhoneInput
        label={t('PHONE_LABEL')}
        accessibilityLabel={I18n.t('SOS_V1.PHONE_ACCESSIBILITY_LABEL')}
        value={phoneNumber}
        onChangeText={onChangePhoneNumber}
        error={phoneInvalid}
        showErrorOnFocus
        showIncompleteErrorMessages
        disableChangeCountry
        hideCountryArrow
        testID="sos-phone-number"
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginTop: unit(3), gap: unit(3) } });
