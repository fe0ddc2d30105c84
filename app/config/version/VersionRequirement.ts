export interface VersionLimit {
  /** The last app version that is affected. */
  version: string;
  /** The lowest system version that can install the update: an API level on Android. */
  platformVersion: string | number;
}

export interface PlatformRequirement {
  deprecated: VersionLimit;
  discontinued: VersionLimit;
}

export interface MinimalVersionRequirement {
  android: PlatformRequirement;
  ios: PlatformRequirement;
}
