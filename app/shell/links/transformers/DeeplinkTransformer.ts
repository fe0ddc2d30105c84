import type { LinkParams } from 'app/platform/incomingLinks';

/** Rewrites a link as text, before its path is read. */
export interface DeeplinkTransformer {
  /** Null drops the link. */
  onDeepLink(url: string, linkParams: LinkParams): string | null | Promise<string | null>;
}
