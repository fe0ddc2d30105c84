import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { I18n } from 'app/config/translations/I18n';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import { type DeviceFact, deviceFacts } from 'app/platform/deviceFacts';
import { pushToken } from 'app/platform/pushToken';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { userHeaders } from 'app/services/session/userHeaders';
import { delay } from 'app/utils/delay';
import { boolText, line, type Row } from './report';

const SCOPE = 'gatherDiagnostics';
const READ_LIMIT_MS = 5000;

const FACTS: DeviceFact[] = [
  'BUILD_NUMBER',
  'CODENAME',
  'DEVICE',
  'DEVICE_NAME',
  'DEVICE_TYPE',
  'BRAND',
  'API_LEVEL',
  'BASE_OS',
  'MANUFACTURER',
  'MAX_MEMORY',
  'MODEL',
  'SYSTEM_VERSION',
  'PACKAGE',
  'CARRIER',
  'REFERRER',
];

/** A value that fails or hangs is left out: a phone in trouble must still be able to send the rest of the report. */
async function read(reader?: () => unknown): Promise<string | undefined> {
  try {
    const value = await Promise.race([reader?.(), delay(READ_LIMIT_MS)]);
    return value === undefined || value === null ? undefined : String(value);
  } catch (error) {
    LoggerService.error(error, { scope: SCOPE });
    return undefined;
  }
}

export async function gatherDiagnostics() {
  const readFact = async (fact: DeviceFact) => line([I18n.t(`HELPDESK.LBL_${fact}`), await read(deviceFacts[fact])]);
  const [hasProfileToken, hasIdentityToken, deviceToken, pushServiceToken, pushSubscriptionId, ...facts] =
    await Promise.all([
      read(async () => boolText(await storage.get(AsyncStorageKeys.UserProfileToken))),
      read(async () => boolText((await userHeaders()).Authorization)),
      read(() => pushToken.get()),
      read(() => PushNotificationService.getPushToken()),
      read(() => PushNotificationService.getSubscriptionId()),
      ...FACTS.map(readFact),
    ]);
  const deviceInfo = `\n${facts.join('\n')}`;
  return { hasProfileToken, hasIdentityToken, deviceToken, pushServiceToken, pushSubscriptionId, deviceInfo };
}

export async function gatherExperiments(): Promise<Row[]> {
  const keys = Object.values(RemoteConfigKeys).filter((key) => key.includes('TEST'));
  return Promise.all(
    keys.map(async (key) => {
      const value: unknown = (await getRemoteConfigValueAsync(key)) || '[DEFAULT]';
      return [key, typeof value === 'string' ? value : JSON.stringify(value)] as const;
    }),
  );
}
