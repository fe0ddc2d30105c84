import { I18n } from 'app/config/translations/I18n';
import type { Cart, CartItems } from 'app/services/checkout/Cart';
import { checkoutTranslation } from '../checkoutTranslation';
import { formatAmount } from './formatAmount';

export interface ChargeLine {
  type: 'appointment' | 'plan' | 'discount' | 'total';
  label: string;
  value: string;
}

interface Charges extends CartItems, Pick<Cart, 'currency' | 'suggestedContent' | 'summary'> {
  isIncludedInPlan: boolean;
}

/** Every amount is one of the cart's. The total is the server's too, whatever the other lines add up to. */
export function chargeLines({ appointment, plan, suggestedContent, summary, currency, isIncludedInPlan }: Charges) {
  const lines: ChargeLine[] = [];
  const add = (type: ChargeLine['type'], label: string, value: string) => lines.push({ type, label, value });
  const amount = (value: number | null | undefined, ownCurrency?: string | null) =>
    formatAmount(value, ownCurrency || currency);

  if (isIncludedInPlan) {
    const included = checkoutTranslation('PAYMENT_SUMMARY.INCLUDED_IN_THE_PLAN');
    add('total', checkoutTranslation('PAYMENT_SUMMARY.SCHEDULING'), included);
    return lines;
  }

  const takenPlan = suggestedContent?.suggestion?.isSelected ? suggestedContent.plan : undefined;
  if (appointment) add('appointment', checkoutTranslation('PAYMENT_SUMMARY.APPOINTMENT'), amount(appointment.price));
  if (plan) add('plan', checkoutTranslation('PAYMENT_SUMMARY.PLAN'), amount(plan.price));
  if (takenPlan) add('plan', checkoutTranslation('PAYMENT_SUMMARY.PLAN'), amount(takenPlan.price, takenPlan.currency));
  for (const { label, value } of summary?.discounts ?? []) {
    add(
      'discount',
      normalizeDiscountLabel(checkoutTranslation('PAYMENT_SUMMARY.DISCOUNT', { label })),
      checkoutTranslation('PAYMENT_SUMMARY.DISCOUNT_PRICE', { price: amount(value) }),
    );
  }
  const totalLabel = summary?.totalCost?.label || checkoutTranslation('PAYMENT_SUMMARY.TOTAL');
  add('total', totalLabel, amount(summary?.totalClientCharge?.value));
  return lines;
}

/** A courtesy session's voucher is named after its professional, "helena-sessao-cortesia". Nobody should read that. */
export function normalizeDiscountLabel(text: string): string {
  const label = I18n.t('PROFESSIONAL.BADGE_FEATURED.COURTESY_SESSION.DISCOUNT.LABEL');
  return text.replace(/\w*-sessao-cortesia+/gi, label);
}
