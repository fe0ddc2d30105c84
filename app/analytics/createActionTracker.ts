import { ActionTracker, type ActionTrackerOptions } from './ActionTracker';
import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';

export type Tracker = (payload?: EventParams, overrides?: ActionTrackerEvent) => void;

/** Declares an event once. `overrides` replace its fields for one call, such as the subscope by the current step. */
export function createActionTracker(baseEvent: ActionTrackerEvent, options?: ActionTrackerOptions): Tracker {
  return (payload, overrides) => ActionTracker.track({ ...baseEvent, ...overrides, payload }, options);
}
