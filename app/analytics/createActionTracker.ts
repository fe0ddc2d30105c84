import { ActionTracker, type ActionTrackerOptions } from './ActionTracker';
import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';

export type Tracker = (payload?: EventParams, overrides?: ActionTrackerEvent) => void;

/** Declares an event once. `overrides` replace its fields for one call, such as the subscope by the current step. */
export function createActionTracker(baseEvent: ActionTrackerEvent, options?: ActionTrackerOptions): Tracker {
  return (payload, overrides) => ActionTracker.track({ ...baseEvent, ...overrides, payload }, options);
}

/** For the events that share a scope and a subscope: each then names only its item and interaction. */
export const eventsOf = (scope: string, subscope: string) => (item: string, interaction: string) =>
  createActionTracker({ scope, subscope, item, interaction });
