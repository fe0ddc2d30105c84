import { ComingSoonFrame } from 'app/components/coming-soon/ComingSoonFrame';
import { ComingSoonNotice } from 'app/components/coming-soon/ComingSoonNotice';
import { useTranslation } from 'app/config/translations/useTranslation';
import { lateOverlay } from 'app/navigation/lateOverlay';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

const NotificationBell = lateOverlay((modules) => modules.notificationBell().NotificationBell);

/** The home tab, until the dashboard and its widgets come. It belongs to the start script. */
export function DashboardHomeScreen() {
  const t = useTranslation('COMING_SOON.HOME');
  const fullName = useAppSelector(
    ({ account: { session } }) => session.profile?.displayName || session.data?.displayName,
  );
  const name = fullName?.trim().split(' ')[0];

  return (
    <ComingSoonFrame
      title={name ? t('GREETING', { name }) : t('GREETING_WITHOUT_NAME')}
      subtitle={t('SUBTITLE')}
      headerAction={<NotificationBell />}
    >
      <ComingSoonNotice message={t('MESSAGE')} />
    </ComingSoonFrame>
  );
}
