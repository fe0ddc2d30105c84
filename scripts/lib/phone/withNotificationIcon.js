const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

/** The names under which the app's own notifications and the push client's look for their icon. */
const NAMES = ['ic_notification', 'ic_stat_onesignal_default'];

/** Makes the icon that the notifications plugin draws available under these names too. */
module.exports = (config) =>
  withStringsXml(config, (android) => {
    const resources = AndroidConfig.Resources.ensureDefaultResourceXML(android.modResults).resources;
    resources.drawable = NAMES.map((name) => ({ $: { name }, _: '@drawable/notification_icon' }));
    return android;
  });
