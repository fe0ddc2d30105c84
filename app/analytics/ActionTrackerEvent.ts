export type EventParams = Record<string, unknown>;

/** Scope, subscope and item make the name; they come from the tables, or from a server that sends its own. */
export interface ActionTrackerEvent {
  scope?: string;
  subscope?: string;
  item?: string;
  /** Travels as a parameter, so it may be any text. */
  interaction?: string;
  payload?: EventParams;
}
