/*
 * Reads the user's notification feed in pages, counts the unseen items and marks items as hidden,
 * interacted or seen. Both page reads meet in getPage, whose reply toPage checks and completes,
 * and the three marks share `mark`. The requests name `firebase` as their way to authenticate.
 */
import { listIn } from 'app/services/listIn';
import { numberIn } from 'app/services/numberIn';
import { readList } from 'app/services/readList';
import { readTotal } from 'app/services/readTotal';
import type { QueryParams } from 'app/services/sdk/HttpRequest';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import type { NotificationFeedPage } from './NotificationFeedItem';
import { toNotificationFeedItem } from './toNotificationFeedItem';

const VERSION = 'v2';
const FIRST_PAGE_SIZE = 8;
const USER_MESSAGES = { target: 'USER', includeLegacy: true };

/** Reads can be cancelled. Marks cannot: what the user has seen, opened or deleted counts after the screen is left. */
export class NotificationFeedServiceImpl extends VelmoriBaseService {
  private static readonly shared = new NotificationFeedServiceImpl();

  static instance(): NotificationFeedServiceImpl {
    return NotificationFeedServiceImpl.shared;
  }

  getNotifications(signal?: AbortSignal): Promise<NotificationFeedPage> {
    return this.getPage({ limit: FIRST_PAGE_SIZE }, signal);
  }

  /** The server chooses the size of further pages. */
  getMoreNotifications(skip: number, signal?: AbortSignal): Promise<NotificationFeedPage> {
    return this.getPage({ skip }, signal);
  }

  async getUnseenCount(signal?: AbortSignal): Promise<{ total: number }> {
    const url = `${this.baseUrl}/unseen`;
    const { data } = await this.httpService.get(url, { params: USER_MESSAGES, authMethod: 'firebase', signal });
    // Throws when the reply holds no count, so a reply of another shape is not taken for zero
    // unseen items.
    return { total: readTotal(data, 'unseen notifications') };
  }

  markAsHidden(ids: number[]): Promise<void> {
    return this.mark('hidden', ids);
  }

  markAsInteracted(ids: number[]): Promise<void> {
    return this.mark('interacted', ids);
  }

  markAsSeen(ids: number[]): Promise<void> {
    return this.mark('seen', ids);
  }

  /**
   * Worked out at each request, since the shared instance is created on import, when the SDK may
   * not be configured yet.
   */
  private get baseUrl(): string {
    return `${this.getOptions().serviceUrl}/notifications/${VERSION}/feed`;
  }

  private async getPage(range: QueryParams, signal?: AbortSignal): Promise<NotificationFeedPage> {
    const params = { ...range, ...USER_MESSAGES };
    const { data } = await this.httpService.get(this.baseUrl, { params, authMethod: 'firebase', signal });
    return toPage(data);
  }

  /**
   * The state is the last part of the path: markAsSeen([1, 2]) posts { ids: [1, 2] } to
   * "/notifications/v2/feed/seen".
   */
  private async mark(state: 'hidden' | 'interacted' | 'seen', ids: number[]): Promise<void> {
    await this.httpService.post(`${this.baseUrl}/${state}`, { data: { ids }, authMethod: 'firebase' });
  }
}

function toPage(reply: unknown): NotificationFeedPage {
  // A null `data` is an empty feed, but a reply without the list throws. Entries that the reader
  // refuses are dropped, so the fallbacks below count readable items: with three of them and no
  // numbers in the reply, total and pageSize are 3.
  const items = readList(listIn(reply, 'data'), toNotificationFeedItem, 'notifications');
  return {
    data: items,
    total: numberIn(reply, 'total') ?? items.length,
    pageSize: numberIn(reply, 'pageSize') ?? items.length,
    offset: numberIn(reply, 'offset') ?? 0,
  };
}
