import { os } from 'app/platform/os';

/** Stands before a required system version in texts; on Android that number is an API level. */
export const platformName = os.name === 'ios' ? 'iOS' : 'Android API';
