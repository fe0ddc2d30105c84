import { exposeControl, record } from './recorder';

export interface InAppReview {
  isAvailable(): Promise<boolean>;
  /** The store decides whether its dialog really shows, and does not tell. */
  request(): Promise<void>;
}

const DOOR = 'inAppReview';

let isAvailable = true;

/** A browser has no store: this version shows nothing and records the request. */
export const inAppReview: InAppReview = {
  isAvailable: async () => isAvailable,
  request: async () => record(DOOR, 'request'),
};

export const inAppReviewControl = {
  setAvailable(available: boolean): void {
    isAvailable = available;
  },
};
exposeControl(DOOR, inAppReviewControl);
