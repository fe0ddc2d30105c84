import { ApiService } from 'app/services/ApiService';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { SubscriptionProduct } from './SubscriptionProduct';

export const ProductsService = {
  /** Goes with the profile token, so it needs no signed-in user. */
  listProducts(): Promise<SubscriptionProduct[]> {
    return VelmoriApiAdapter.get({ path: new ApiService().getPath(['subscriptions', 'products']) });
  },
};
