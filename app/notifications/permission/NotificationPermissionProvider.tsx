import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { openAppSettings } from 'app/notifications/application-settings/openAppSettings';
import { loadLateModule } from 'app/platform/latePart';
import { localNotifications } from 'app/platform/localNotifications';
import { latestWins } from 'app/utils/latestWins';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { AuthorizationStatus } from './AuthorizationStatus';
import { NotificationPermissionContext } from './NotificationPermissionContext';
import { type PermissionReading, readPermission } from './readPermission';

const NOT_READ_YET: PermissionReading = { granted: false, status: AuthorizationStatus.Unknown };

export function NotificationPermissionProvider({ children }: { children: ReactNode }) {
  const t = useTranslation('NOTIFICATION.REJECTED_PERMISSION_MODAL');
  const { show } = useActionAlert();
  const [{ granted, status }, setReading] = useState(NOT_READ_YET);
  const [checking, setChecking] = useState(true);
  const [readings] = useState(latestWins);
  const rejected = status === AuthorizationStatus.Denied;

  function check(): Promise<boolean> {
    const signal = readings.next();
    setChecking(true);
    return readPermission()
      .then((reading) => {
        if (!signal.aborted) setReading(reading);
        return reading.granted;
      })
      .finally(() => signal.aborted || setChecking(false));
  }

  function displayError(info?: ActionAlertInfo): void {
    show({
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      onPrimaryPress: openAppSettings,
      ...info,
    });
  }

  async function request(): Promise<boolean> {
    if (rejected) {
      displayError();
      return false;
    }
    const { PushNotificationService } = await loadLateModule('pushService');
    await PushNotificationService.requestPermission();
    return check();
  }

  const read = useEffectEvent(() => {
    check().catch((error) => LoggerService.error(error, { scope: 'NotificationPermissionProvider' }));
  });

  // Also when it changes in the phone's settings: somebody who has just given it there must not be sent there again.
  useEffect(() => {
    read();
    return localNotifications.onPermissionChange(read);
  }, []);

  return (
    <NotificationPermissionContext
      value={{ check, checking, granted, request, rejected, status, displayError, openSetting: openAppSettings }}
    >
      {children}
    </NotificationPermissionContext>
  );
}
