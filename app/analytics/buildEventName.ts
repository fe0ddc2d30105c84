import type { ActionTrackerEvent } from './ActionTrackerEvent';

export function buildEventName({ scope, subscope, item }: ActionTrackerEvent): string {
  return ['at', scope, subscope, item].filter(Boolean).join('_');
}
