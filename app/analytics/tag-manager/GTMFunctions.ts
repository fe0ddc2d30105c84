import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { InsiderTracker } from 'app/analytics/engagement/InsiderTracker';
import { fireAndForget } from 'app/analytics/fireAndForget';
import { logFacebookPurchase } from 'app/analytics/logFacebookPurchase';
import { sendEvent } from 'app/analytics/sendEvent';
import { LoggerService } from 'app/config/logging/LoggerService';
import { attribution } from 'app/platform/attribution';
import { pushClient } from 'app/platform/pushClient';
import { crmApi } from 'app/services/crm/crmApi';

const TAG_ARGUMENT = /tag_\d/;

/** What a tag can make the app do. The tag manager's container calls these by name, so the names must stay. */
export const GTMFunctions = {
  logArguments(args) {
    LoggerService.debug('logArguments', args);
  },

  trackFirebaseEvent({ eventName, delay, ...params }) {
    const name = toEventName(eventName);
    const send = () =>
      fireAndForget(
        () => sendEvent.toFirebase(name, params),
        (error) => LoggerService.debug('🐞 error tracking firebase analytics', error, name, params),
      );
    const delayMs = Number.parseInt(String(delay), 10);
    if (delayMs > 0) setTimeout(send, delayMs);
    else send();
  },

  tagOneSignalUser({ oneSignalKey, oneSignalValue }) {
    if (oneSignalKey && oneSignalValue) pushClient.addTag(String(oneSignalKey), String(oneSignalValue));
  },

  trackFacebookEvent({ eventName, ...params }) {
    sendEvent.toFacebook(toEventName(eventName), params);
  },

  trackFacebookPurchase: logFacebookPurchase,

  branchSetUserIdentity({ identity }) {
    if (!identity) throw new Error('Tried to set identity but no identity sent.');
    attribution.setIdentity(String(identity));
  },

  trackBranchEvent({ eventName, ...customData }) {
    const name = toEventName(eventName);
    if (attribution.isStandardEvent(name)) attribution.logStandardEvent(name, customData);
    else attribution.logCustomEvent(name, customData);
  },

  trackInsiderEvent({ eventName, ...params }) {
    InsiderTracker.logEvent(toEventName(eventName), params);
  },

  trackMauticProperties(args) {
    const { tags, parameters } = splitCrmArguments(args);
    syncCrm(tags, parameters);
  },

  trackMauticTags(args) {
    const { tags } = splitCrmArguments(args);
    if (tags.length > 0) syncCrm(tags);
  },
} satisfies Record<string, (args: EventParams) => void>;

function toEventName(eventName: unknown): string {
  if (!eventName) throw new Error('No eventName parameter in GTM Tag.');
  return String(eventName);
}

function splitCrmArguments({ eventName: _ignored, ...args }: EventParams) {
  const filled = Object.entries(args).filter(([, value]) => value);
  return {
    tags: filled.filter(([name]) => TAG_ARGUMENT.test(name)).map(([, value]) => String(value)),
    parameters: Object.fromEntries(filled.filter(([name]) => !TAG_ARGUMENT.test(name))),
  };
}

function syncCrm(tags: string[], parameters?: EventParams): void {
  crmApi.dispatchCRMSync(tags, parameters).catch((error) => LoggerService.debug('🐞 error syncing the CRM', error));
}
