import type { MinimalVersionRequirement } from 'app/config/version/VersionRequirement';

/** Retires no version: a phone that cannot reach the service must still open the app. */
export const minimalVersionRequirementDefaultConfig: MinimalVersionRequirement = {
  android: {
    deprecated: { version: '0.0.0', platformVersion: 24 },
    discontinued: { version: '0.0.0', platformVersion: 24 },
  },
  ios: {
    deprecated: { version: '0.0.0', platformVersion: '16.4' },
    discontinued: { version: '0.0.0', platformVersion: '16.4' },
  },
};
