import unhappy from 'app/assets/images/pensive-face.svg';
import { Loader } from 'app/components/loader/Loader';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import { Image } from 'app/platform/Image';
import { os } from 'app/platform/os';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { Color } from 'mobile-ui/colors/Color';
import { SurfaceColors } from 'mobile-ui/colors/SurfaceColors';
import { unit } from 'mobile-ui/grid/unit';
import { READ_BY_PARTS } from 'mobile-ui/layout/READ_BY_PARTS';
import { Link } from 'mobile-ui/link/Link';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InfoListItem } from './InfoListItem';
import { useDeleteAccount } from './useDeleteAccount';

const TEST_ID = 'DeleteAccountScreen';

export function DeleteAccountScreen() {
  const t = useTranslation('MY_ACCOUNT.DELETE_ACCOUNT');
  const { openSheet, isDeleting } = useDeleteAccount(TEST_ID);
  const { bottom } = useSafeAreaInsets();
  const clauses = useRemoteConfig(RemoteConfigKeys.DeleteAccountInfoClauses)?.data ?? [];

  return (
    <View style={styles.screen}>
      <NavBar themeColor="light" showShadow />
      <Loader animating={isDeleting} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }} testID={TEST_ID}>
        <View style={styles.band}>
          <View style={styles.badge}>
            <Image source={unhappy} style={styles.face} testID={`${TEST_ID}-image`} />
          </View>
          <Text.Headline2 role="heading" align="center" testID={`${TEST_ID}-title`}>
            {t('TITLE')}
          </Text.Headline2>
          <Text.Body1 align="center" color={Color.Text.SlateGray} testID={`${TEST_ID}-subtitle`}>
            {t('SUBTITLE')}
            <Link
              componentName="Body1"
              color={Color.Primary}
              underline
              onPress={writeToSupport}
              testID={`${TEST_ID}-support-email`}
            >
              {t('TELL_US')}
            </Link>
          </Text.Body1>
        </View>
        <View style={styles.information}>
          <Text.Subtitle3 role="heading" style={styles.heading} testID={`${TEST_ID}-info`}>
            {t('INFO_TITLE')}
          </Text.Subtitle3>
          <View role="list" {...READ_BY_PARTS}>
            {clauses.map((clause, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the clauses have no ids, and never change places.
              <InfoListItem key={index} item={clause} testID={`${TEST_ID}-info-item-${index}`} />
            ))}
          </View>
          <View style={styles.action}>
            <AnchorButton
              text={t('DELETE_ACCOUNT_BUTTON_LABEL')}
              style={styles.delete}
              onPress={openSheet}
              testID={`${TEST_ID}-delete-btn`}
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

function writeToSupport() {
  const subject = I18n.t('MY_PROFILE.SUPPORT_SUBJECT', { platform: os.name === 'ios' ? '(iOS)' : '(Android)' });
  const address = I18n.t('MY_PROFILE.SUPPORT_EMAIL_WITH_SUBJECT', { subject: encodeURIComponent(subject) });
  return DeepLinkService.openDeepLink(`mailto:${address}`);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Background[100] },
  band: { alignItems: 'center', gap: unit(1.5), padding: unit(3), backgroundColor: Color.White },
  badge: {
    ...Color.Shadows.Card,
    width: unit(12),
    height: unit(12),
    borderRadius: unit(6),
    marginBottom: unit(1),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SurfaceColors.Lilac,
  },
  face: { width: unit(6), height: unit(6) },
  information: { padding: unit(3) },
  heading: { marginBottom: unit(2) },
  // The button stands 70 points below the last clause, which already has a margin of `unit(3)`.
  action: { alignItems: 'flex-end', marginTop: 70 - unit(3) },
  delete: { color: Color.Semantic.Danger, textTransform: 'uppercase' },
});
