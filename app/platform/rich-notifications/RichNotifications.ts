import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';

export interface NotificationMessage {
  person: { id: string; name: string; icon?: string };
  text: string;
  timestamp: number;
}

export interface RichNotification {
  /** A notification replaces the one with the same id. */
  id: string;
  channelId: string;
  title: string;
  body: string;
  /** Comes back when it is tapped or listed. */
  data: Record<string, string>;
  timestamp: number;
  largeIcon: string;
  style: { picture: string } | { messages: NotificationMessage[]; isGroup: boolean };
}

/** Notifications with a picture or with a conversation's messages, which only Android lets the app draw. */
export interface RichNotifications {
  show(notification: RichNotification): Promise<void>;
  /** On iOS these are the pushes that the system has drawn. */
  listShown(): Promise<Pick<ReportedNotification, 'id' | 'data'>[]>;
  dismiss(ids: string[]): Promise<void>;
  /** Reports the taps that do not come through `localNotifications`, the one that opened the app included. */
  watchTaps(report: (notification: ReportedNotification) => void): void;
}
