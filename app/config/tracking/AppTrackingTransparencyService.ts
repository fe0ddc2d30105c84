import { LoggerService } from 'app/config/logging/LoggerService';
import { os } from 'app/platform/os';
import { type TrackingStatus, tracking } from 'app/platform/tracking';
import { compareVersions } from 'app/utils/compareVersions';
import { Emitter } from 'app/utils/Emitter';
import { type TrackingConsentState, type TrackingStatusEventListener, toConsentState } from './TrackingConsentState';

/** The first iOS version that requires the question. */
const MIN_VERSION_REQUIREMENT = '14.5';

export class AppTrackingTransparencyServiceImpl {
  private readonly events = new Emitter<{ change: TrackingConsentState }>();
  private readonly versionRequires = this.checkIsRequiredForThisVersion();
  private lastStatus?: TrackingStatus;

  constructor() {
    this.getTrackingStatus();
  }

  getStatus(status = this.lastStatus): TrackingConsentState | undefined {
    return status && this.stateOf(status);
  }

  getTrackingStatus(): Promise<TrackingStatus> {
    return this.take(tracking.status());
  }

  /** Shows the system's question. */
  requestTrackingPermission(): Promise<TrackingStatus> {
    return this.take(tracking.request());
  }

  checkIsRequiredForThisVersion(): boolean {
    try {
      return compareVersions(os.version, MIN_VERSION_REQUIREMENT) >= 0;
    } catch (error) {
      LoggerService.error(error, { scope: 'AppTrackingTransparencyService.checkIsRequiredForThisVersion' });
      return false;
    }
  }

  async isAvailable(): Promise<boolean> {
    return (await this.getTrackingStatus()) !== 'unavailable';
  }

  async isAuthorized(): Promise<boolean> {
    return ['authorized', 'unavailable'].includes(await this.getTrackingStatus());
  }

  async isDenied(): Promise<boolean> {
    return (await this.getTrackingStatus()) === 'denied';
  }

  async isRequired(): Promise<boolean> {
    return this.stateOf(await this.getTrackingStatus()).required;
  }

  async canRequest(): Promise<boolean> {
    return this.stateOf(await this.getTrackingStatus()).canRequest;
  }

  readonly requestPermission = async (): Promise<boolean> => {
    if (os.name !== 'ios') return true;
    if (await this.canRequest()) await this.requestTrackingPermission();
    return this.isAuthorized();
  };

  addStatusChangeListener(listener: TrackingStatusEventListener): void {
    this.events.on('change', listener);
  }

  removeStatusChangeListener(listener: TrackingStatusEventListener): void {
    this.events.off('change', listener);
  }

  private stateOf(status: TrackingStatus): TrackingConsentState {
    return toConsentState(status, os.name === 'ios', this.versionRequires);
  }

  private async take(answer: Promise<TrackingStatus>): Promise<TrackingStatus> {
    try {
      const status = await answer;
      if (status !== this.lastStatus) {
        this.lastStatus = status;
        this.events.emit('change', this.stateOf(status));
      }
    } catch (error) {
      LoggerService.error(error, { scope: 'AppTrackingTransparencyService' });
    }
    return this.lastStatus ?? 'restricted';
  }
}

export const AppTrackingTransparencyService = new AppTrackingTransparencyServiceImpl();
