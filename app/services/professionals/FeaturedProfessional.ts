export interface Feature {
  displayBadge?: boolean;
  /** Of "popular": the free times that are left. */
  remainingAvailability?: number;
  /** Of "courtesySession": goes into the cart, whether the badge is shown or not. */
  voucherId?: string;
}

/** What the service features a professional for, in its order. Names that the app does not know draw no badge. */
export interface FeaturedProfessional {
  popular?: Feature | null;
  courtesySession?: Feature | null;
  new?: Feature | null;
  [name: string]: Feature | null | undefined;
}
