import { accountDefaults } from './defaults/accountDefaults';
import { bookingDefaults } from './defaults/bookingDefaults';
import { contentDefaults } from './defaults/contentDefaults';
import { journeyDefaults } from './defaults/journeyDefaults';
import { promptDefaults } from './defaults/promptDefaults';
import { shellDefaults } from './defaults/shellDefaults';
import { unreadDefaults } from './defaults/unreadDefaults';
import { welcomeDefaults } from './defaults/welcomeDefaults';
import type { RemoteConfigKey } from './RemoteConfigKeys';

/** What every key reads as until the fetch has succeeded, and for good when the service does not set it. */
export const remoteConfigDefaultValues = {
  ...shellDefaults,
  ...promptDefaults,
  ...welcomeDefaults,
  ...bookingDefaults,
  ...journeyDefaults,
  ...contentDefaults,
  ...accountDefaults,
  ...unreadDefaults,
} satisfies Record<RemoteConfigKey, unknown>;
