import { LoggerService } from 'app/config/logging/LoggerService';
import type { PinningOptions } from 'app/config/tables/defaultPinningOptions';
import type { PinFailure } from 'app/platform/pinning';
import { SSLDisableService } from './SSLDisableService';
import type { SSLPinningAdapter } from './SSLPinningAdapter';

interface SSLPinningConfig {
  sslPinning: SSLPinningAdapter;
  options: PinningOptions;
}

/** Pinning goes on once in a run, and off at most once. It never comes back on. */
export class SSLPinningService {
  readonly config: SSLPinningConfig;
  isInitialized = false;
  isDisabled = this.getIsDisabled();

  constructor(config: SSLPinningConfig) {
    this.config = config;
  }

  async initialize(): Promise<void> {
    if (this.isInitialized || this.isDisabled || this.getIsDisabled()) return;
    LoggerService.debug('SSL process started.');
    try {
      const isPinned = await this.config.sslPinning.initialize(this.config.options);
      LoggerService.debug(isPinned ? 'SSL process finished successfully.' : 'No certificate is pinned in this build.');
      this.isInitialized = true;
    } catch (error) {
      LoggerService.error(error, { scope: 'SSLPinningService.initialize' });
    }
  }

  /** Returns the function that removes the listener. */
  errorListener(): () => void {
    return this.config.sslPinning.addErrorListener((failure) => this.handleError(failure));
  }

  /** Waits for the fetched rules. Rules that cannot be read leave pinning as it is. */
  async checkPinningRules(): Promise<void> {
    try {
      this.disable(await SSLDisableService.isDisabledAsync());
    } catch (error) {
      LoggerService.error(error, { scope: 'SSLPinningService.checkPinningRules' });
    }
  }

  disable(shouldDisable: boolean): void {
    if (!shouldDisable) return;
    this.isDisabled = true;
    this.config.sslPinning.disable();
  }

  getIsDisabled(): boolean {
    return SSLDisableService.isDisabled();
  }

  handleError({ serverHostname, message }: PinFailure): void {
    this.checkPinningRules();
    LoggerService.error(new Error(`SSL Error for ${serverHostname}: ${message}`));
  }
}
