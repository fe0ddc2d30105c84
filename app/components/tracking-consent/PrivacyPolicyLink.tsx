import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { Image } from 'app/platform/Image';
import { urlOpener } from 'app/platform/urlOpener';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { MediaQuery } from 'mobile-ui/responsive/MediaQuery';
import { ResponsiveScreen } from 'mobile-ui/types';
import { StyleSheet, View } from 'react-native';
import shield from './assets/shield.svg';

export function PrivacyPolicyLink() {
  return (
    <View style={styles.column}>
      <PrimaryButton
        testID="AppTrackingTransparencyProvider::PRIVACY_BUTTON"
        variant={ButtonVariants.Light}
        text={I18n.t('TRACKING_TRANSPARENCY_MODAL.PRIVACY_BUTTON')}
        onPress={openPrivacyPolicy}
      />
      <MediaQuery screenSizes={ResponsiveScreen.Large}>
        <Image source={shield} style={styles.picture} />
      </MediaQuery>
    </View>
  );
}

function openPrivacyPolicy(): void {
  urlOpener
    .open(I18n.t('AUTH.TERMS.PRIVACY_POLICY_URL'))
    .catch((error) => LoggerService.warning(error, { scope: 'PrivacyPolicyLink' }));
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: 51, height: 51, marginVertical: unit(1) },
});
