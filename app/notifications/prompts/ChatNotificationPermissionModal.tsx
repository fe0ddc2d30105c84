import { useTranslation } from 'app/config/translations/useTranslation';
import { BottomSheetAlert } from 'mobile-ui/alert-sheet/BottomSheetAlert';
import { NotificationPermissionModalMiddleComponent } from './permission/NotificationPermissionModalMiddleComponent';
import { useChatNotificationPermissionModalViewModel } from './permission/useChatNotificationPermissionModalViewModel';

/** Asks in the chat to turn notifications on. Unlike a scheduled prompt it may come back within one run. */
export function ChatNotificationPermissionModal() {
  const t = useTranslation('CHAT.NOTIFICATION_BOTTOM_SHEET');
  const { isVisible, onActivate, onSecondaryPress, onDismiss } = useChatNotificationPermissionModalViewModel();
  if (!isVisible) return null;

  return (
    <BottomSheetAlert
      visible
      onDismiss={onDismiss}
      middleComponent={
        <NotificationPermissionModalMiddleComponent
          title={t('TITLE')}
          primaryButton={{ label: t('ACTIONS.ACTIVATE'), onPress: onActivate }}
          secondaryButton={{ label: t('ACTIONS.REMINDER_LATER'), onPress: onSecondaryPress }}
        />
      }
    />
  );
}
