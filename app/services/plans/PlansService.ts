import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import type { PremiumPlanOption } from 'app/config/tables/MOCK_PREMIUM_PLAN_OPTIONS';
import { ProductsService } from './ProductsService';
import type { SubscriptionProduct } from './SubscriptionProduct';

export const PlansService = {
  /** The plans of the membership, which is the first product. */
  async listPlans(): Promise<SubscriptionProduct['plans']> {
    const [membership] = await ProductsService.listProducts();
    if (!membership) throw new Error('The reply holds no product');
    return membership.plans;
  },

  listPlansFromRemoteConfig(): PremiumPlanOption[] {
    return getRemoteConfigValue(RemoteConfigKeys.PremiumPlanOptions);
  },
};
