import type { TrackingStatus } from 'app/platform/tracking';

export interface TrackingConsentState {
  status: TrackingStatus;
  authorized: boolean;
  denied: boolean;
  required: boolean;
  canRequest: boolean;
}

export type TrackingStatusEventListener = (state: TrackingConsentState) => void;

/** Android has nothing to ask: there tracking counts as authorized. */
export function toConsentState(status: TrackingStatus, isIos: boolean, versionRequires: boolean): TrackingConsentState {
  return {
    status,
    authorized: !isIos || status === 'authorized' || status === 'unavailable',
    denied: isIos && status === 'denied',
    required: isIos && versionRequires && status !== 'unavailable',
    canRequest: isIos && versionRequires && status === 'not-determined',
  };
}
