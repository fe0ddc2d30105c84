const { withAndroidManifest } = require('expo/config-plugins');

const SCHEMES = ['https', 'tel', 'mailto', 'sms', 'geo', 'market'];

/** From Android 11 on, `canOpenURL` sees only the apps for schemes that the manifest names. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const intent = SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const { manifest } = android.modResults;
    manifest.queries = [...manifest.queries.filter((query) => !query.intent), { intent }];
    return android;
  });
