import { LoggerService } from 'app/config/logging/LoggerService';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import { useNotificationSettings } from 'app/notifications/preferences/useNotificationSettings';
import { usePausedScheduledNotification } from 'app/notifications/reminders/usePausedScheduledNotification';
import { useEffect, useEffectEvent } from 'react';
import { displayStateOf } from './displayStateOf';

export function useNotificationSettingsViewModel() {
  const { checking, granted, request, openSetting } = useNotificationPermission();
  const preferences = useNotificationSettings({ forceFromApi: true });
  const { paused = false, toggle } = usePausedScheduledNotification();
  const { general, categories, isKnown } = preferences;

  const askForPermission = useEffectEvent(request);
  useEffect(() => {
    askForPermission().catch(logFailure);
  }, []);

  function switchPush(push: boolean): void {
    preferences.updateGeneral({ ...general, push });
    if (paused === push) toggle().catch(logFailure);
  }

  const hasFailed = !isKnown && Boolean(preferences.errorLoading);
  return {
    // Until the preferences are known, the card would call the notifications paused only to take it back.
    isLoading: checking || (granted && !isKnown && !hasFailed),
    /** `undefined` when it depends on preferences that could not be loaded. */
    displayState: granted && !isKnown ? undefined : displayStateOf(granted, general.push),
    general,
    categories,
    canSwitchPush: granted && isKnown,
    /** The preferences could not be loaded, and there is no earlier copy of them to show. */
    hasFailed,
    reload: preferences.requestFromApi,
    switchPush,
    updateCategory: preferences.updateCategory,
    openSetting,
  };
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'useNotificationSettingsViewModel' });
}
