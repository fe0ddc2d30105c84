import { tracking } from 'app/platform/tracking';
import { AppTrackingTransparencyService } from './AppTrackingTransparencyService';

/** Keeps the advertiser tracking off until, and only while, the person allows it. */
export class ATTClass {
  constructor(private readonly service = AppTrackingTransparencyService) {
    tracking.setAnalytics(true);
    tracking.setAdvertiserTracking(false);
  }

  init(): void {
    const known = this.service.getStatus();
    if (known) tracking.setAdvertiserTracking(known.authorized);
    this.service.addStatusChangeListener(({ authorized }) => tracking.setAdvertiserTracking(authorized));
  }
}

export const ConformAppTrackingTransparency = new ATTClass();
