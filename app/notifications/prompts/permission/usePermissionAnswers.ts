import { LoggerService } from 'app/config/logging/LoggerService';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import { NotificationAT } from './NotificationAT';

interface PermissionPrompt {
  /** Tells the two prompts apart in analytics. */
  context: 'global' | 'chat';
  retryDays: number;
  onAnswered: () => void;
}

/** What the two buttons of a prompt for the notification permission do. */
export function usePermissionAnswers({ context, retryDays, onAnswered }: PermissionPrompt) {
  const { rejected, request, openSetting } = useNotificationPermission();

  return {
    activate(): void {
      if (rejected) openSetting();
      else request().catch((error) => LoggerService.error(error, { scope: 'usePermissionAnswers', context }));
      onAnswered();
      NotificationAT.activatePress({ context, rejected });
    },

    remindLater(): void {
      NotificationAT.rememberMeLater({ days: retryDays, context, rejected });
      onAnswered();
    },
  };
}
