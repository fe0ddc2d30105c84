import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { ApplicationSettings } from 'app/notifications/application-settings/ApplicationSettings';
import { openAppSettings } from 'app/notifications/application-settings/openAppSettings';
import type { NotificationChannelDetails } from 'app/platform/local-notifications/LocalNotifications';
import { os } from 'app/platform/os';
import { latestWins } from 'app/utils/latestWins';
import { useEffect, useEffectEvent, useState } from 'react';
import { readPermission } from './readPermission';

interface ChannelPermissionOptions {
  /** The channel's id. */
  id: string;
  /** Replaces fields of the alert. */
  modalInfo?: ActionAlertInfo;
  /** Reads again each time the app returns to the foreground. */
  checkOnFocus?: boolean;
}

interface ChannelReading {
  enabled: boolean;
  details?: NotificationChannelDetails;
}

/** Whether one Android channel is switched on. `enabled` has no value before the first reading. */
export function useNotificationChannelPermission({ id, modalInfo, checkOnFocus = true }: ChannelPermissionOptions) {
  const t = useTranslation('MOODTRACKER_DIARY.SETTINGS.REMINDER.CHANNEL_PERMISSION_MODAL');
  const { show } = useActionAlert();
  const [channel, setChannel] = useState<ChannelReading>();
  const [readings] = useState(latestWins);

  async function check(): Promise<boolean> {
    const signal = readings.next();
    const reading = await readChannel(id);
    if (!signal.aborted) setChannel(reading);
    return reading.enabled;
  }

  function refresh(): void {
    check().catch((error) => LoggerService.error(error, { scope: 'useNotificationChannelPermission', id }));
  }

  const onNewChannel = useEffectEvent(refresh);
  useEffect(() => onNewChannel(), [id]);
  useAppFocusEffect(() => checkOnFocus && refresh());

  function displayError(): void {
    show({
      title: t('TITLE', { name: channel?.details?.name ?? '' }),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      onPrimaryPress: openAppSettings,
      ...modalInfo,
    });
  }

  return { details: channel?.details, check, enabled: channel?.enabled, openSetting: openAppSettings, displayError };
}

async function readChannel(id: string): Promise<ChannelReading> {
  // iOS has no channels: the app's permission stands for them.
  if (os.name === 'ios') return { enabled: (await readPermission()).granted };
  const details = await ApplicationSettings.getAndroidNotificationChannelsDetails(id);
  return { enabled: details?.enabled ?? false, details };
}
