export interface NotificationFeedParameters {
  /** With `professionalName`: the item recommends this other kind of professional. */
  professionalTypeRecommendation?: string;
  professionalName?: string;
  /** The professional's picture. */
  image?: string;
  journeyType?: string;
}

export interface NotificationFeedItem {
  id: number;
  title?: string;
  description: string;
  /** ISO 8601. */
  createdAt: string;
  seen: boolean;
  interacted: boolean;
  image?: string;
  /** A link into the app, or any other address. */
  link?: string;
  openType?: { app?: string };
  /** Names the kind of message to analytics. */
  actionTracker?: string;
  parameters?: NotificationFeedParameters;
}

export interface NotificationFeedPage {
  data: NotificationFeedItem[];
  total: number;
  pageSize: number;
  offset: number;
}
