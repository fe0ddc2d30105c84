import { LoggerService } from 'app/config/logging/LoggerService';
import { device } from 'app/platform/device';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { storeRef } from 'app/store/storeRef';
import {
  getIsShowFlowReasonsAsync,
  getIsSkipFlowReasonsAsync,
  getIsWelcomeNavigation,
  getIsWelcomeNavigationAsync,
} from './welcomeVariants';

const { MinimumVersionToWelcomeFlow, ReleasedWelcomeFlow } = AsyncStorageKeys;

const log = (error: unknown) => LoggerService.error(error, { scope: 'WelcomeHelper' });

/**
 * Which parts of the welcome are released to this installation. An installation whose first run met the old variant
 * stays without the welcome flow for good: `ReleasedWelcomeFlow` in the storage marks that, despite its name.
 */
class WelcomeHelperImpl {
  /** The version of the first run. Only its presence counts. */
  private minimumVersion: string | null = null;
  private isNotReleased = false;

  constructor() {
    this.startup().catch(log);
  }

  async startup(): Promise<void> {
    await this.getIsMinimumVersionAsync();
    if (await storage.get(ReleasedWelcomeFlow)) this.isNotReleased = true;
  }

  async init(): Promise<void> {
    if (await this.getFirstRun()) await this.setupMinimumVersionWelcomeFlow();
  }

  async getFirstRun(): Promise<boolean> {
    return storeRef.getState().appState.firstRun;
  }

  async checkFirstRun(isWithheld: boolean): Promise<void> {
    if (isWithheld && (await this.getFirstRun())) await this.setupSetIsNotReleased(true);
  }

  async setupSetIsNotReleased(isNotReleased: boolean): Promise<void> {
    this.isNotReleased = isNotReleased;
    if (isNotReleased) await storage.set(ReleasedWelcomeFlow, 'true');
  }

  getIsNotReleased(): boolean {
    return this.isNotReleased;
  }

  async setupMinimumVersionWelcomeFlow(): Promise<void> {
    this.minimumVersion = device.packageVersion;
    await storage.set(MinimumVersionToWelcomeFlow, device.packageVersion);
  }

  getIsMinimumVersion(): string | null {
    return this.minimumVersion;
  }

  async getIsMinimumVersionAsync(): Promise<string | null> {
    this.minimumVersion = await storage.get(MinimumVersionToWelcomeFlow);
    return this.minimumVersion;
  }

  async clearStorageMinimumVersion(): Promise<void> {
    storage.remove(MinimumVersionToWelcomeFlow).catch(log);
  }

  isWelcomeNavigation(): boolean {
    return !this.isNotReleased && getIsWelcomeNavigation() && Boolean(this.minimumVersion);
  }

  async isWelcomeNavigationAsync(): Promise<boolean> {
    if (this.isNotReleased) return false;
    const minimumVersion = await this.getIsMinimumVersionAsync();
    const isNewVariant = await getIsWelcomeNavigationAsync();
    this.checkFirstRun(!isNewVariant).catch(log);
    return isNewVariant && Boolean(minimumVersion);
  }

  async isWelcomeIsFinished(): Promise<boolean> {
    return Boolean(storeRef.getState().welcome.isFinished);
  }

  async isNavigateToWelcomeRouteAsync(): Promise<boolean> {
    return (await this.isWelcomeNavigationAsync()) && !(await this.isWelcomeIsFinished());
  }

  isSkipFlowReasonsAsync(): Promise<boolean> {
    return getIsSkipFlowReasonsAsync();
  }

  isShowFlowReasonsAsync(): Promise<boolean> {
    return getIsShowFlowReasonsAsync();
  }
}

export const WelcomeHelper = new WelcomeHelperImpl();
