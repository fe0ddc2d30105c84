import logo from 'app/assets/images/logo-mark-white.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { platformName } from 'app/config/version/platformName';
import { useOpenStore } from 'app/config/version/useOpenStore';
import type { VersionRequirementResult } from 'app/config/version/VersionRequirementResult';
import { Image } from 'app/platform/Image';
import { HelpNumbers } from 'app/shell/crash/HelpNumbers';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet } from 'react-native';

/** Takes the place of an app that is too old to run. */
export function DiscontinuedVersionMessage({ versionRequirement }: { versionRequirement: VersionRequirementResult }) {
  const { osSupportUpdate, minimalOsSupportedVersion } = versionRequirement;
  const t = useTranslation('VERSION_REQUIREMENT.DISCONTINUED');
  const openStore = useOpenStore();

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Image source={logo} resizeMode="contain" style={styles.logo} />
      <Text.Headline3 role="heading" strong align="center" color={Color.White}>
        {t('TITLE')}
      </Text.Headline3>
      <Text.Body1 align="center" color={Color.White}>
        {osSupportUpdate ? t('SUPPORTED.BODY') : t('NOT_SUPPORTED.BODY', { platformName, minimalOsSupportedVersion })}
      </Text.Body1>
      {osSupportUpdate && <PrimaryButton text={t('SUPPORTED.BUTTON')} style={styles.button} onPress={openStore} />}
      <HelpNumbers color={Color.White} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Primary },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: unit(2), padding: unit(4) },
  logo: { width: unit(9), height: unit(9), marginBottom: unit(2) },
  button: { marginTop: unit(2) },
});
