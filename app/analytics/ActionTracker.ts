import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';
import { buildEventName } from './buildEventName';
import { buildEventParams } from './buildEventParams';
import { devConsole } from './devConsole';
import { InsiderTracker } from './engagement/InsiderTracker';
import { isBlackListed } from './isBlackListed';
import { isWellFormedEventName } from './isWellFormedEventName';
import { sendEvent } from './sendEvent';
import { type EventsManager, EventsManagers } from './tables/EventsManagers';

export interface ActionTrackerOptions {
  /** Which services receive the event; "firebase", the default, includes the engagement service. */
  handler?: EventsManager;
}

const MAX_LIST_LENGTH = 100;

class ActionTrackerClass {
  track(event: ActionTrackerEvent, options?: ActionTrackerOptions): void {
    this.trackNamed(buildEventName(event), buildEventParams(event), options);
  }

  /** For an event whose name is already built, such as one that a server sent. */
  trackNamed(name: string, params?: EventParams, options?: ActionTrackerOptions): void {
    const traceFailure = (error: unknown) => devConsole('🐞 error tracking', error, name, params);
    try {
      if (canSend(name)) deliver(name, params ?? {}, options?.handler ?? EventsManagers.FIREBASE, traceFailure);
    } catch (error) {
      traceFailure(error);
    }
  }
}

function canSend(name: string): boolean {
  if (isBlackListed(name)) {
    devConsole(`Event ${name} blacklisted`);
    return false;
  }
  if (!isWellFormedEventName(name)) {
    devConsole(`Event ${name} has exceeded the character limit or is not in the expected format`);
    return false;
  }
  return true;
}

function deliver(
  name: string,
  params: EventParams,
  handler: EventsManager,
  onLateFailure: (error: unknown) => void,
): void {
  const isForFirebase = handler === EventsManagers.FIREBASE || handler === EventsManagers.ALL;
  const isForFacebook = handler === EventsManagers.FACEBOOK || handler === EventsManagers.ALL;

  // The engagement service takes lists as they are, so it also gets the events that the other two cannot take.
  if (isForFirebase) InsiderTracker.logEvent(name, params);
  const flatParams = withListsAsText(params);
  if (!flatParams) return;

  devConsole(name, flatParams);
  if (isForFirebase) sendEvent.toFirebase(name, flatParams).catch(onLateFailure);
  if (isForFacebook) sendEvent.toFacebook(name, flatParams);
}

/** Turns lists into JSON texts. Gives nothing when one is too long to be a parameter. */
function withListsAsText(params: EventParams): EventParams | undefined {
  const flatParams = { ...params };
  for (const [key, value] of Object.entries(params)) {
    if (!Array.isArray(value)) continue;
    const text = JSON.stringify(value);
    if (text.length > MAX_LIST_LENGTH) return undefined;
    flatParams[key] = text;
  }
  return flatParams;
}

export const ActionTracker = new ActionTrackerClass();
