import type { NotificationChannelDetails } from 'app/platform/local-notifications/LocalNotifications';

// Why a reminder could not be scheduled. Each asks for an explanation of its own, so callers tell them apart by type.

export class PermissionError extends Error {
  override name = 'PermissionError';

  constructor() {
    super('User reject notification permissions');
  }
}

export class ScheduleExactAlarmPermissionError extends Error {
  override name = 'ScheduleExactAlarmPermissionError';

  constructor() {
    super('User reject schedule exact alarm permissions');
  }
}

export class BlockedChannelError extends Error {
  override name = 'BlockedChannelError';
  readonly channel?: NotificationChannelDetails;

  constructor(channel?: NotificationChannelDetails) {
    super('User blocked notification from this channel');
    this.channel = channel;
  }
}
