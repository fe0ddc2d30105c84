import { plainOpen } from './links/plainOpen';
import { watchOpens } from './links/watchOpens';
import { exposeControl } from './recorder';

/** The data of an open, under the attribution service's keys: "+non_branch_link", "$deeplink_path" and so on. */
export type LinkParams = Record<string, unknown>;

/** Who asks to open a link: a press in the app, or a notification of ours. */
export type LinkSender = 'app' | 'notification';

export interface LinkOpen {
  uri?: string;
  error?: unknown;
  params?: LinkParams;
  /** Absent for a link from outside, which anybody can have written. */
  sender?: LinkSender;
}

interface LinkSubscriber {
  onOpenStart?(start: { uri?: string }): void;
  onOpenComplete(open: LinkOpen): void;
}

interface IncomingLinks {
  /** An open that came while nobody listened, such as the one that started the app, is reported once. */
  subscribe(subscriber: LinkSubscriber): () => void;
  /** Reports an app link or a universal link, as if the phone had opened the app with it. */
  deliver(url: string, sender?: LinkSender): void;
}

const subscribers = new Set<LinkSubscriber>();
const waiting: LinkOpen[] = [];
let isWatching = false;
let lastLink: unknown;

// Opens come from outside, so never in the middle of the call that caused them.
async function reportWaiting() {
  await Promise.resolve();
  if (subscribers.size === 0) return;
  for (const open of waiting.splice(0)) {
    for (const subscriber of [...subscribers]) {
      subscriber.onOpenStart?.({ uri: open.uri });
      subscriber.onOpenComplete(open);
    }
  }
}

function report(open: LinkOpen) {
  // Of several links that nobody could take, the person means the last.
  if (subscribers.size === 0) waiting.length = 0;
  waiting.push(open);
  reportWaiting();
}

/** On Android a plain return to the app reports the last link again, without a `uri`. It must open nothing. */
function reportFromPhone(open: LinkOpen) {
  const link = open.params?.['+non_branch_link'] ?? open.uri;
  if (!open.uri && link && link === lastLink) return;
  lastLink = link ?? lastLink;
  report(open);
}

export const incomingLinks: IncomingLinks = {
  subscribe(subscriber) {
    subscribers.add(subscriber);
    if (!isWatching) watchOpens(reportFromPhone);
    isWatching = true;
    reportWaiting();
    return () => {
      subscribers.delete(subscriber);
      // The back key may have closed the app's window. The link that opens the next one comes without a `uri` too.
      lastLink = undefined;
    };
  },
  deliver: (url, sender) => report({ ...plainOpen(url), sender }),
};

export const incomingLinksControl = {
  deliver: incomingLinks.deliver,
  /** Any open, such as that of a clicked attribution link or a failed one. */
  report: reportFromPhone,
  forgetWaiting() {
    waiting.length = 0;
  },
};
exposeControl('incomingLinks', incomingLinksControl);
