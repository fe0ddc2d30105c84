import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';

/** An `interaction` in the payload is dropped: only the event's own goes out. */
export function buildEventParams({ payload, interaction }: ActionTrackerEvent): EventParams {
  const { interaction: _replaced, ...params } = payload ?? {};
  return interaction === undefined ? params : { ...params, interaction };
}
