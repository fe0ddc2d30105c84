import { MyProfileAT } from 'app/analytics/trackers/MyProfileAT';
import { useUserProfile } from 'app/components/auth/useUserProfile';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { Environment } from 'app/config/environment/Environment';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { AccountRoutes } from 'app/navigation/routes/account';
import { EMBEDDED_PAGE } from 'app/navigation/routes/embedded-page';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuSection } from './MenuSection';
import { useSignOutWithProvider } from './useSignOutWithProvider';

export function AccountScreen() {
  const t = useTranslation('MY_ACCOUNT');
  const { profile, isLoading, error, fetchProfile } = useUserProfile();
  const { bottom } = useSafeAreaInsets();
  useSignOutWithProvider();
  useEffect(() => void fetchProfile(), [fetchProfile]);

  const phone = profile?.mobilePhoneData?.formatted || profile?.phoneNumber;
  const facts = [
    { id: 'email', label: t('FIELDS.EMAIL'), description: profile?.email },
    { id: 'phone', label: t('FIELDS.PHONE'), description: phone },
  ];
  const actions = [
    { id: 'recover_email', label: t('FIELDS.RECOVERY_EMAIL'), labelColor: Color.Primary, onPress: openRecoveryEmail },
    { id: 'reset_password', label: t('FIELDS.RESET_PASSWORD'), labelColor: Color.Primary, onPress: openPasswordReset },
    {
      id: 'delete_account',
      label: t('DELETE_ACCOUNT.BUTTON_LABEL'),
      labelColor: Color.Semantic.Danger,
      onPress: openDeletion,
    },
  ];

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={t('NAV_TITLE')} themeColor="light" showBorderBottom showShadow />}
      useSafeArea={false}
      backgroundColor={Color.Background[200]}
      isLoading={isLoading}
      // The session keeps its error even after a retry that has loaded the profile.
      error={!profile && error}
      retry={fetchProfile}
    >
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {profile && <MenuSection items={facts} />}
        {actions.map((action) => (
          <MenuSection key={action.id} items={[action]} />
        ))}
      </ScrollView>
    </ContentWrapper>
  );
}

function openRecoveryEmail() {
  MyProfileAT.recoveryEmailMenuClick();
  openWebview('auth/recovery-email/update/?webview=true');
}

function openPasswordReset() {
  MyProfileAT.resetPasswordMenuClick();
  openWebview('auth/reset-password/?webview=true');
}

function openDeletion() {
  NavigationService.navigate(AccountRoutes.DeleteAccount);
}

function openWebview(path: string) {
  const url = `${Environment.APP_URL_WEB}/${path}`;
  NavigationService.navigate(EMBEDDED_PAGE, { withToken: true, themeColor: 'light', url });
}
