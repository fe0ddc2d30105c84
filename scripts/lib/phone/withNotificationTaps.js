const { withAppDelegate } = require('expo/config-plugins');

const START = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)';
const LISTEN = '    UNUserNotificationCenter.current().delegate = NotificationCenterManager.shared';

/**
 * An iPhone tells one object of taps on notifications. The push client makes itself that object while the app's code
 * loads, and expo-notifications then steps back: a tap on a reminder or a chat message would open the app and nothing
 * more. The push client goes on hearing of its own taps, since it hooks into whatever object is set.
 */
module.exports = (config) =>
  withAppDelegate(config, (ios) => {
    const { contents } = ios.modResults;
    if (!contents.includes(LISTEN)) {
      const listening = contents.replace(START, `${LISTEN}\n\n${START}`);
      // "internal", as Expo's own generated file imports it: Swift refuses two kinds of import of one module.
      ios.modResults.contents = `internal import ExpoNotifications\nimport UserNotifications\n${listening}`;
    }
    return ios;
  });
