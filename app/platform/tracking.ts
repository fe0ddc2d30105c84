import { exposeControl, record } from './recorder';
import { startSwitch } from './startSwitch';

const STATUSES = ['not-determined', 'restricted', 'denied', 'authorized', 'unavailable'] as const;
export type TrackingStatus = (typeof STATUSES)[number];

export interface Tracking {
  status(): Promise<TrackingStatus>;
  request(): Promise<TrackingStatus>;
  setAdvertiserTracking(isOn: boolean): void;
  setAnalytics(isOn: boolean): void;
}

let status: TrackingStatus = STATUSES.find((known) => known === startSwitch('tracking')) ?? 'unavailable';
let answer: TrackingStatus = 'denied';

/** The local version has no system question to ask: tracking is "unavailable" unless a test says otherwise. */
export const tracking: Tracking = {
  status: async () => status,
  async request() {
    record('tracking', 'request');
    if (status === 'not-determined') status = answer;
    return status;
  },
  setAdvertiserTracking: (isOn) => record('tracking', 'setAdvertiserTracking', isOn),
  setAnalytics: (isOn) => record('tracking', 'setAnalytics', isOn),
};

export const trackingControl = {
  /** Sets the status, and what the person will answer if it is "not-determined". */
  set(newStatus: TrackingStatus, newAnswer: TrackingStatus = 'denied') {
    status = newStatus;
    answer = newAnswer;
  },
};
exposeControl('tracking', trackingControl);
