import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import { isRecord } from 'app/utils/isRecord';
import { isNotificationPreferences } from './isNotificationPreferences';
import type { NotificationPreferences } from './NotificationPreferences';

interface ChatNotificationToken {
  tokenId: string;
  /** The name of the phone's operating system. */
  source: string;
  enabled?: boolean;
}

class NotificationServiceImpl extends VelmoriBaseService {
  private get baseUrl(): string {
    return `${this.getOptions().serviceUrl}/notifications`;
  }

  async fetchPreferences(signal?: AbortSignal): Promise<NotificationPreferences> {
    const { data } = await this.httpService.get(`${this.baseUrl}/preferences`, { authMethod: 'firebase', signal });
    const preferences = isRecord(data) && { ...data, categories: data.categories ?? [] };
    if (!isNotificationPreferences(preferences)) throw new Error('The reply holds no notification preferences');
    return preferences;
  }

  async setPreferences(preferences: NotificationPreferences): Promise<void> {
    await this.httpService.post(`${this.baseUrl}/preferences`, { data: preferences, authMethod: 'firebase' });
  }

  async sendChatUserNotificationToken({ tokenId, source, enabled = true }: ChatNotificationToken): Promise<void> {
    const data = { tokenId, source, enabled };
    await this.httpService.post(`${this.baseUrl}/chat/user`, { data, authMethod: 'firebase' });
  }
}

export const NotificationService = new NotificationServiceImpl();
