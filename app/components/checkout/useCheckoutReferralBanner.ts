import { CheckoutService } from 'app/services/checkout/CheckoutService';

const banner = {
  getUrl: CheckoutService.getBannerUrl,
  showBanner: async () => (await CheckoutService.showBanner())?.validUser === true,
};

/** Whether to invite this person to recommend the app to their company, and the page on which they do it. */
export function useCheckoutReferralBanner() {
  return banner;
}
