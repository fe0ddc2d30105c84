const { dependencies } = require('./package.json');

// The vendors' native code needs their accounts to build, so it is linked only when their doors are.
const vendors = Object.keys(dependencies).filter((name) => /^(@react-native-firebase|@sentry)\/|onesignal/.test(name));
const unlinked = process.env.APP_VENDORS === '1' ? [] : vendors;

module.exports = {
  dependencies: Object.fromEntries(unlinked.map((name) => [name, { platforms: { android: null, ios: null } }])),
};
