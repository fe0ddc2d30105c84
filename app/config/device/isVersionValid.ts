import { LoggerService } from 'app/config/logging/LoggerService';
import { compareVersions } from 'app/utils/compareVersions';
import { deviceInfo } from './deviceInfo';

/** Whether the installed app is at least this version. Versions that cannot be compared lock nobody out. */
export function isVersionValid(minimumVersion: string): boolean {
  try {
    return compareVersions(deviceInfo.versionNumber, minimumVersion) >= 0;
  } catch (error) {
    LoggerService.error(error, { scope: 'isVersionValid' });
    return true;
  }
}
