import { readTotal } from 'app/services/readTotal';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';

const VERSION = 'v2';

export class VelmoriChatServiceImpl extends VelmoriBaseService {
  async getUnreadCount(signal?: AbortSignal): Promise<{ count: number }> {
    const url = `${this.getOptions().serviceUrl}/customer/${VERSION}/chat/unread`;
    const { data } = await this.httpService.get(url, { authMethod: 'firebase', signal });
    return unreadMessagesRequestNormalizer(data);
  }
}

function unreadMessagesRequestNormalizer(reply: unknown): { count: number } {
  return { count: readTotal(reply, 'unread messages') };
}
