const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

/** The names under which our own notifications and the push client's look for their icon. */
const NAMES = ['ic_notification', 'ic_stat_onesignal_default'];

/** Gives the icon that the notifications plugin draws its other names. */
module.exports = (config) =>
  withStringsXml(config, (android) => {
    const resources = AndroidConfig.Resources.ensureDefaultResourceXML(android.modResults).resources;
    resources.drawable = NAMES.map((name) => ({ $: { name }, _: '@drawable/notification_icon' }));
    return android;
  });
