import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';

/** The event's interaction replaces the payload's, also when the event has none. */
export function buildEventParams({ payload, interaction }: ActionTrackerEvent): EventParams {
  const { interaction: _replaced, ...params } = payload ?? {};
  return interaction === undefined ? params : { ...params, interaction };
}
