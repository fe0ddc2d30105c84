/*
 * Answers whether remote rules switch pinning off for this platform and app version. The
 * synchronous question uses the values at hand, the asynchronous one waits for the fetch, and both
 * end in processRules. Pinning itself is not touched here: the caller acts on the answer.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { sanitizeVersion } from 'app/config/version/sanitizeVersion';
import { device } from 'app/platform/device';
import { type OsName, os } from 'app/platform/os';
import { compareVersions } from 'app/utils/compareVersions';
import type { PinningDisableRule, PinningDisableRules } from './PinningDisableRules';

/** Reads the remote rules that switch pinning off, for when a certificate changes before the app does. */
class SSLDisableRulesManager {
  readonly sanitizeVersion = sanitizeVersion;

  get platform(): OsName {
    return os.name;
  }

  get currentVersion(): string {
    return sanitizeVersion(device.packageVersion);
  }

  isDisabled(): boolean {
    return this.processRules(getRemoteConfigValue(RemoteConfigKeys.DisablePinningRules));
  }

  async isDisabledAsync(): Promise<boolean> {
    return this.processRules(await getRemoteConfigValueAsync(RemoteConfigKeys.DisablePinningRules));
  }

  /**
   * The global switch wins over the rules; after it, the first rule that is on and fits both
   * platform and version decides. Missing settings mean no. A rules field that is not a list
   * throws, which checkPinningRules in SSLPinningService catches.
   */
  processRules(config: PinningDisableRules | null | undefined): boolean {
    if (config?.global?.disabled === true) {
      LoggerService.info('SSL_PINNING_RULES_GLOBAL', config.global);
      return true;
    }
    const rule = config?.rules?.find(
      (each) => each.disabled === true && this.ruleAppliesToPlatform(each) && this.ruleAppliesToVersion(each),
    );
    if (!rule) return false;
    LoggerService.info('SSL_PINNING_RULES_RULE', {
      rule,
      platform: this.platform,
      currentVersion: this.currentVersion,
    });
    return true;
  }

  ruleAppliesToPlatform({ affected }: PinningDisableRule): boolean {
    return !affected?.platforms?.length || affected.platforms.includes(this.platform);
  }

  ruleAppliesToVersion({ mode, affected }: PinningDisableRule): boolean {
    switch (mode) {
      case 'brute':
        return true;
      case 'below':
        // The named version is itself included: an app at 4.12.0 fits 4.12 but not 4.11.9. Without
        // a version the rule fits nothing.
        return !!affected?.version && this.compare(this.currentVersion, sanitizeVersion(affected.version)) <= 0;
      case 'explicit':
        // Both sides are sanitized, which lets 4.12 match an app at 4.12.0.
        return (affected?.versions ?? []).map(sanitizeVersion).includes(this.currentVersion);
      default:
        // A mode this app does not know leaves pinning on.
        return false;
    }
  }

  /** Compares by the leading digits of the three parts alone. */
  simpleCompare(a: string, b: string): number {
    return compareVersions(leadingDigits(a), leadingDigits(b));
  }

  private compare(a: string, b: string): number {
    // A version that makes the full comparison throw still gets an answer, from its leading
    // digits.
    try {
      return compareVersions(a, b);
    } catch {
      return this.simpleCompare(a, b);
    }
  }
}

function leadingDigits(version: string): string {
  // Cuts each part at its first character that is not a digit, so 4.13rc.x becomes 4.13. with an
  // empty third part, which is then sanitized.
  return sanitizeVersion(version.replace(/[^\d.][^.]*/g, ''));
}

export const SSLDisableService = new SSLDisableRulesManager();
