import type { Identifier } from 'app/services/Identifier';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import { isRecord } from 'app/utils/isRecord';

/** Something that a professional has asked the person to do between sessions. It comes with the home's layout. */
export interface ActionPlansActivity {
  id: Identifier;
  title?: string;
  orientation?: string;
  attachments?: unknown[];
  professional?: { name?: string; avatarUrl?: string };
}

export interface ActionPlansActivityAttachment {
  type: 'link';
  url: string;
}

export const isActionPlansActivityAttachment = (value: unknown): value is ActionPlansActivityAttachment =>
  isRecord(value) && value.type === 'link' && typeof value.url === 'string';

class ActionPlansServiceImpl extends VelmoriBaseService {
  /** It has worked only when `affected` is above zero. */
  async concludeActivity(id: Identifier): Promise<{ affected?: number } | undefined> {
    const url = `${this.getOptions().serviceUrl}/professional/professional-tasks/${encodeURIComponent(id)}`;
    const { data } = await this.httpService.patch<{ affected?: number }>(url, {
      data: { isCompleted: true },
      authMethod: 'firebase',
    });
    return data;
  }
}

export const ActionPlansService = new ActionPlansServiceImpl();
