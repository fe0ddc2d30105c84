import { LoggerService } from 'app/config/logging/LoggerService';
import type { PushLoginEvent } from 'app/notifications/push/PushEvents';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import { pushRecord } from 'app/notifications/push/pushRecord';
import { pushClient } from 'app/platform/pushClient';
import { MauticService, type PushRegistration } from 'app/services/notifications/MauticService';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { isRecord } from 'app/utils/isRecord';
import { latestWins } from 'app/utils/latestWins';
import { oneAtATime } from 'app/utils/oneAtATime';
import { parseJson } from 'app/utils/parseJson';

const accepted = pushRecord(AsyncStorageKeys.MauticNotificationData);

/** Tells the marketing CRM whose phone this is, and whether it takes pushes. */
class MauticNotificationServiceImpl {
  // Events come in bursts. If the reports were sent at the same time, an older one could arrive last and be kept.
  private readonly inTurn = oneAtATime();
  private readonly logins = latestWins();

  initialize(): void {
    PushNotificationService.addEventListener('login', this.onLogin);
    PushNotificationService.addEventListener('logout', this.onLogout);
  }

  readonly onLogin = ({ email, subscriptionId, enabled }: PushLoginEvent): Promise<void> => {
    const login = this.logins.next();
    return this.inTurn(async () => {
      if (login.aborted) return;
      if (enabled) pushClient.optIn();
      if (email && subscriptionId) await this.register({ push_id: subscriptionId, email, enabled });
    }).catch(logFailure);
  };

  readonly onLogout = (): Promise<void> => {
    this.logins.cancel();
    return this.inTurn(() =>
      this.unregister().catch((error) => {
        logFailure(error);
        // The CRM goes on sending this person's pushes to the phone, and without a sign-in nobody can tell it to stop.
        pushClient.optOut();
      }),
    );
  };

  /** The last registration that the CRM has accepted. */
  async getStorageData(): Promise<PushRegistration | undefined> {
    try {
      return await readRegistration();
    } catch (error) {
      logFailure(error);
      return undefined;
    }
  }

  async setStorageData(registration?: PushRegistration): Promise<boolean> {
    try {
      await accepted.write(registration ? JSON.stringify(registration) : '');
      return true;
    } catch (error) {
      logFailure(error);
      return false;
    }
  }

  private async register(registration: PushRegistration): Promise<void> {
    const stored = await this.getStorageData();
    const isSameDevice = stored?.email === registration.email && stored.push_id === registration.push_id;
    if (isSameDevice && stored.enabled && registration.enabled) return;

    if (stored && stored.email !== registration.email) await switchOff(stored);
    await MauticService.notificationCallback(registration);
    await this.setStorageData(registration);
  }

  /** Fails when the stored registration, which says whom to switch off, cannot be read. */
  private async unregister(): Promise<void> {
    const stored = await readRegistration();
    if (!stored) return;
    await switchOff(stored);
    await this.setStorageData(undefined);
  }
}

async function readRegistration(): Promise<PushRegistration | undefined> {
  const text = await accepted.read();
  if (!text) return undefined;
  const stored = parseJson(text);
  // The error leaves out the stored text, which holds an e-mail address.
  if (!isRegistration(stored)) throw new Error('The stored push registration could not be read.');
  return stored;
}

function switchOff({ push_id, email }: PushRegistration): Promise<unknown> {
  return MauticService.notificationCallback({ push_id, email, enabled: false });
}

function isRegistration(value: unknown): value is PushRegistration {
  return isRecord(value) && typeof value.push_id === 'string' && typeof value.email === 'string';
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'MauticNotificationService' });
}

export const MauticNotificationService = new MauticNotificationServiceImpl();
