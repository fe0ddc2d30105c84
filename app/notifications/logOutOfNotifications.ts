import { LoggerService } from 'app/config/logging/LoggerService';
import { loadLateModule } from 'app/platform/latePart';

/** The notification services' part of a sign-out. Loads their code first, if it is not there yet. Never fails. */
export async function logOutOfNotifications(): Promise<void> {
  try {
    const { notificationServices } = await loadLateModule('notificationServices');
    await notificationServices.logOut();
  } catch (error) {
    LoggerService.error(error, { scope: 'logOutOfNotifications' });
  }
}
