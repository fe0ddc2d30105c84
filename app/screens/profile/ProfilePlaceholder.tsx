import { useNavigation } from '@react-navigation/native';
import { ComingSoonAction } from 'app/components/coming-soon/ComingSoonAction';
import { ComingSoonFrame } from 'app/components/coming-soon/ComingSoonFrame';
import { ComingSoonNotice } from 'app/components/coming-soon/ComingSoonNotice';
import { Environment } from 'app/config/environment/Environment';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_NOTIFICATION_SETTINGS } from 'app/navigation/routes/notification-settings';
import { STORYBOOK_SCREEN } from 'app/navigation/routes/storybook';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { IconName } from 'mobile-ui/icons/IconName';
import { useConfirmSignOut } from './useConfirmSignOut';

/** The profile menu with the entries that already lead somewhere. */
export function ProfilePlaceholder() {
  const t = useTranslation('COMING_SOON.PROFILE');
  const isTab = useNavigation().getParent()?.getState()?.type === 'tab';
  const name = useAppSelector(({ account: { session } }) => session.profile?.displayName || session.data?.displayName);
  const email = useAppSelector(({ account }) => account.session.data?.email);
  const confirmSignOut = useConfirmSignOut();

  return (
    <ComingSoonFrame
      title={name || t('TITLE')}
      subtitle={email ?? undefined}
      onBack={isTab ? undefined : NavigationService.goBack}
    >
      <ComingSoonAction
        icon={IconName.LumoNotification}
        label={t('NOTIFICATION_SETTINGS')}
        onPress={() => NavigationService.navigate(MAIN_NOTIFICATION_SETTINGS)}
      />
      {!Environment.isProduction() && (
        <ComingSoonAction
          icon={IconName.LumoCode}
          label={t('CATALOGUE')}
          onPress={() => NavigationService.navigate(STORYBOOK_SCREEN)}
        />
      )}
      <ComingSoonAction icon={IconName.LumoSignOut} label={t('SIGN_OUT.ACTION')} onPress={confirmSignOut} />
      <ComingSoonNotice message={t('MESSAGE')} />
    </ComingSoonFrame>
  );
}
