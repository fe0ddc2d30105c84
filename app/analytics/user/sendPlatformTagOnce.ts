import { devConsole } from 'app/analytics/devConsole';
import { LoggerService } from 'app/config/logging/LoggerService';
import { os } from 'app/platform/os';
import { storage } from 'app/platform/storage';
import { crmApi } from 'app/services/crm/crmApi';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';

/** Tells the CRM which kind of phone the user has. Sign-out clears the mark, so the next user is tagged too. */
export async function sendPlatformTagOnce(): Promise<void> {
  try {
    if ((await storage.get(AsyncStorageKeys.CRMTagsStorage)) !== null) return;
    await crmApi.dispatchCRMSync([os.name]);
    await storage.set(AsyncStorageKeys.CRMTagsStorage, 'true');
  } catch (error) {
    devConsole("Couldn't add tag to user in Mautic");
    LoggerService.error(error, { scope: 'sendPlatformTagOnce' });
  }
}
