export const CONCIERGE_MODULE = 'concierge';
export const CONCIERGE_RESULT = 'conciergeResult';
export const CONCIERGE_TRIAGE = 'conciergeTriage';
export const CONCIERGE_ROOT = `${CONCIERGE_MODULE}_ROOT`;

interface ConversationParams {
  /** A flow for the bot to start; a text when it comes from a link. */
  flowId?: string | number;
  from?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [CONCIERGE_MODULE]: ConversationParams;
    [CONCIERGE_TRIAGE]: ConversationParams;
  }
}
