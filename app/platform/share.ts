import { clipboard } from './clipboard';
import { record } from './recorder';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareOptions {
  /** The subject of a mail. iOS only. */
  subject?: string;
  /** Android only. */
  dialogTitle?: string;
}

/** Android never tells of a dismissal. "copied" comes from a browser without a share sheet. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';

/** Fails when the sheet cannot open. */
export type Share = (content: ShareContent, options?: ShareOptions) => Promise<ShareOutcome>;

export const share: Share = async (content, options) => {
  record('share', 'open', content, options);
  const { title, message = '', url = '' } = content;
  if (!globalThis.navigator?.share) {
    const text = message.includes(url) ? message : `${message}\n${url}`.trim();
    if (await clipboard.copy(text)) return 'copied';
    throw new Error('The browser can neither share nor copy');
  }
  try {
    await navigator.share({ title, text: message, url: url || undefined });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};
