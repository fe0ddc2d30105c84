/** What the analytics and marketing services know of the user. The field names are the properties that go out. */
export interface AnalyticsUser {
  id_user: string | null;
  user_hash: string | null;
  email: string | null;
  displayName: string | null;
  hostId: string | null;
  notificationsEnabled: boolean | null;
  isCustomer: boolean;
  numberSessions: number | string;
  isLoggedIn: boolean;
  periodicallySubscription: string[] | null;
  corporateSubscription: string[] | null;
  corporate_incomplete: boolean | null;
  corporate_active: boolean | null;
  abTestId: string | null;
  version: string | null;
  isMember: boolean;
  profileId: number | null;
  utm_campaign: string | null;
  utm_source: string | null;
  utm_medium: string | null;
  localNotifications: boolean;
  journey_user: boolean | null;
  journey_topic: string | null;
  eligible_prospect: boolean | null;
}

export const initialState: AnalyticsUser = {
  id_user: null,
  user_hash: null,
  email: null,
  displayName: null,
  hostId: null,
  notificationsEnabled: null,
  isCustomer: false,
  numberSessions: 0,
  isLoggedIn: false,
  periodicallySubscription: null,
  corporateSubscription: null,
  corporate_incomplete: null,
  corporate_active: null,
  abTestId: null,
  version: null,
  isMember: false,
  profileId: null,
  utm_campaign: null,
  utm_source: null,
  utm_medium: null,
  localNotifications: false,
  journey_user: null,
  journey_topic: null,
  eligible_prospect: null,
};
