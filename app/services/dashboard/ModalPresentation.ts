import { isRecord } from 'app/utils/isRecord';

/** A web page that the server wants shown over the home. Any widget may carry a list of them in `data.modals`. */
export interface ModalPresentation {
  id: string;
  layout: { size: 'full-screen'; priority?: number };
  content: { type: 'html'; url: string; testID?: string };
  /** Events as `{ name, params }`, under "seen", "close", or the action or id of a message. Not checked. */
  trackers?: unknown;
}

export function isModalPresentation(value: unknown): value is ModalPresentation {
  if (!isRecord(value)) return false;
  const { id, layout, content } = value;
  return (
    typeof id === 'string' &&
    isRecord(layout) &&
    layout.size === 'full-screen' &&
    isRecord(content) &&
    content.type === 'html' &&
    typeof content.url === 'string'
  );
}
