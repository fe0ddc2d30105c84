const { withAndroidManifest } = require('expo/config-plugins');

const NAME = 'com.reactnativestripesdk.StripeFileProvider';

/**
 * The payment SDK's file provider claims the authority by which the web view hands the camera's pictures to file fields,
 * and Android keeps one of the two. The SDK needs its own only to share exports, which this app doesn't offer.
 */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    const [application] = manifest.application;
    const others = (application.provider ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    const own = {
      'android:name': NAME,
      'android:authorities': `${config.android.package}.stripefileprovider`,
      'tools:replace': 'android:authorities',
    };
    application.provider = [...others, { $: own }];
    return android;
  });
