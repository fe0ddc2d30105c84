import { LoggerService } from 'app/config/logging/LoggerService';
import { ApplicationSettings } from 'app/notifications/application-settings/ApplicationSettings';
import type { NotificationPermissions } from 'app/platform/local-notifications/LocalNotifications';
import { localNotifications } from 'app/platform/localNotifications';
import { os } from 'app/platform/os';
import type { AndroidPermission } from 'app/platform/system-settings/SystemSettings';
import { AuthorizationStatus, AuthorizedLikeStatus } from './AuthorizationStatus';

export interface PermissionReading {
  granted: boolean;
  status: AuthorizationStatus;
}

/** Asks the phone, and gives the answers of both systems one form. */
export async function readPermission(): Promise<PermissionReading> {
  if (os.name === 'ios') {
    const answer = await checkIOSPermissions();
    return { granted: validateIOSPermission(answer), status: statusOnIOS(answer) };
  }
  const answer = await ApplicationSettings.checkPushPermissionAndroid();
  LoggerService.debug('permissions', answer);
  return { granted: validatePermissionAndroid(answer), status: checkStatusPermissionAndroid(answer) };
}

function checkIOSPermissions(): Promise<NotificationPermissions> {
  return localNotifications.checkPermissions();
}

function statusOnIOS({ authorizationStatus }: NotificationPermissions): AuthorizationStatus {
  return authorizationStatus ?? AuthorizationStatus.Unknown;
}

function validateIOSPermission(answer: NotificationPermissions): boolean {
  return (answer.alert || answer.badge || answer.sound) && AuthorizedLikeStatus.includes(statusOnIOS(answer));
}

function validatePermissionAndroid(answer: AndroidPermission): boolean {
  return answer === 'granted';
}

function checkStatusPermissionAndroid(answer: AndroidPermission): AuthorizationStatus {
  if (answer === 'denied') return AuthorizationStatus.NotDetermined;
  return answer === 'never_ask_again' ? AuthorizationStatus.Denied : AuthorizationStatus.Authorized;
}
