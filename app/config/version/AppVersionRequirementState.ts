import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { device } from 'app/platform/device';
import { os } from 'app/platform/os';
import { compareVersions } from 'app/utils/compareVersions';
import { sanitizeVersion } from './sanitizeVersion';
import type { PlatformRequirement, VersionLimit } from './VersionRequirement';
import type { VersionRequirementResult, VersionState } from './VersionRequirementResult';

const THREE_PART_VERSION = /^\d+\.\d+\.\d+([-+].+)?$/;

class AppVersionRequirementStateImpl {
  readonly sanitizeVersion = sanitizeVersion;

  /** Waits for the end of the remote fetch. Never fails: one wrong remote value must not lock everybody out. */
  async check(): Promise<VersionRequirementResult> {
    const currentVersion = this.getCurrentVersion();
    try {
      const requirement = await this.getMinimalVersionRequirement();
      const state = this.checkVersionState(currentVersion, requirement);
      return {
        state,
        currentVersion,
        minimalOsSupportedVersion: requirement[state === 'discontinued' ? state : 'deprecated'].platformVersion,
        osSupportUpdate: this.checkOSSupportsAppUpdate(state, requirement),
      };
    } catch (error) {
      LoggerService.error(error, { scope: 'AppVersionRequirementState.check' });
      return { state: 'supported', currentVersion, minimalOsSupportedVersion: '', osSupportUpdate: true };
    }
  }

  async getMinimalVersionRequirement(): Promise<PlatformRequirement> {
    const requirements = await getRemoteConfigValueAsync(RemoteConfigKeys.MinimalVersionRequirement);
    return requirements[os.name];
  }

  checkVersionState(currentVersion: string, requirement: PlatformRequirement): VersionState {
    if (fallsUnder(currentVersion, requirement.discontinued)) return 'discontinued';
    return fallsUnder(currentVersion, requirement.deprecated) ? 'deprecated' : 'supported';
  }

  checkOSSupportsAppUpdate(state: VersionState, requirement: PlatformRequirement): boolean {
    if (state === 'supported') return true;
    return compareVersions(this.getPlatformVersion(), sanitizeVersion(requirement[state].platformVersion)) >= 0;
  }

  getCurrentVersion(): string {
    return device.packageVersion;
  }

  getPlatformVersion(): string {
    return sanitizeVersion(os.version);
  }
}

function fallsUnder(currentVersion: string, { version }: VersionLimit): boolean {
  if (!THREE_PART_VERSION.test(version)) throw new Error(`The version requirement "${version}" has not three parts`);
  return compareVersions(currentVersion, version) <= 0;
}

export const AppVersionRequirementState = new AppVersionRequirementStateImpl();
