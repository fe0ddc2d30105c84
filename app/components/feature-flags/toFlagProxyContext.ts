import { device } from 'app/platform/device';
import type { FlagProxyContext } from 'app/platform/flagProxy';
import type { Subscription } from 'app/services/account/Subscription';
import type { SessionUser } from 'app/services/session/SessionUser';

export function toFlagProxyContext(user: SessionUser | undefined, subscriptions: Subscription[]): FlagProxyContext {
  const active = subscriptions.filter(({ status }) => status === 'active');
  return {
    userId: user?.userId,
    properties: {
      platform: 'mobile',
      bundle: device.bundleId ?? '',
      appVersion: device.version,
      email: user?.email ?? '',
      hasActiveCorporatePlan: String(active.some(({ plan }) => plan?.type === 'corporate_subscription')),
      userType: 'user',
      planIds: active.map(({ planId }) => planId).join(','),
    },
  };
}
