import { devConsole } from 'app/analytics/devConsole';
import { LoggerService } from 'app/config/logging/LoggerService';
import { os } from 'app/platform/os';
import { storage } from 'app/platform/storage';
import { crmApi } from 'app/services/crm/crmApi';

const CRM_TAGS_STORAGE = 'CRM_TAGS_STORAGE';

/** Tells the CRM which kind of phone the user has. Sign-out clears the mark, so the next user is tagged too. */
export async function sendPlatformTagOnce(): Promise<void> {
  try {
    if ((await storage.get(CRM_TAGS_STORAGE)) !== null) return;
    await crmApi.dispatchCRMSync([os.name]);
    await storage.set(CRM_TAGS_STORAGE, 'true');
  } catch (error) {
    devConsole("Couldn't add tag to user in Mautic");
    LoggerService.error(error, { scope: 'sendPlatformTagOnce' });
  }
}
