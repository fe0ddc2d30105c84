/*
 * Posts a push registration to an address that remote config supplies, looking the address up anew
 * at each call.
 */
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { originOf } from 'app/services/http/originOf';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';

/**
 * Sent as the body just as it is, so these field names are the ones that the receiver gets.
 */
export interface PushRegistration {
  push_id: string;
  email: string;
  enabled: boolean;
}

/** Tells the marketing CRM which push id belongs to whom. */
class MauticServiceImpl extends VelmoriBaseService {
  async notificationCallback(registration: PushRegistration): Promise<unknown> {
    const url = await getRemoteConfigValueAsync(RemoteConfigKeys.MauticNotificationCallbackUrl);
    // Checked before the post, so without a usable address the registration and its email are not
    // sent.
    if (!this.isValidURL(url)) throw new Error('URL Invalid - Mautic Notification Callback ');
    const { data } = await this.httpService.post(url, { data: registration, authMethod: 'firebase' });
    return data;
  }

  isValidURL(text: string): boolean {
    return originOf(text) !== undefined;
  }
}

export const MauticService = new MauticServiceImpl();
