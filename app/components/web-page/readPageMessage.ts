import { LoggerService } from 'app/config/logging/LoggerService';
import type { WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { isRecord } from 'app/utils/isRecord';

/** The JSON record that a page posted. Nothing when it came from another site than `page`, or is no such record. */
export function readPageMessage({ text, sender }: WebPageMessage, page: string): Record<string, unknown> | undefined {
  if (!isSameOrigin(sender, page)) return undefined;
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    // The parser's own error quotes the text, which may be something that the person wrote.
    LoggerService.warning(new SyntaxError('A page posted a message that is not JSON'), { scope: 'readPageMessage' });
    return undefined;
  }
}
