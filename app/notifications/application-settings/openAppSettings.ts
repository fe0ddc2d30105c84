import { LoggerService } from 'app/config/logging/LoggerService';
import { ApplicationSettings } from './ApplicationSettings';

/** For a button: opens the app's page in the phone's settings, and logs it if that fails. */
export function openAppSettings(): void {
  ApplicationSettings.open().catch((error) => LoggerService.error(error, { scope: 'openAppSettings' }));
}
