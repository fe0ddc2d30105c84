import { LoggerService } from 'app/config/logging/LoggerService';
import { translateType } from 'app/config/tables/translateType';
import { type EngagementProduct, engagement } from 'app/platform/engagement';
import { locale } from 'app/platform/locale';
import { formatDate } from 'app/utils/dates';
import { sentenceCase } from 'app/utils/letterCase';
import { InsiderHelpers } from './InsiderHelpers';
import type { ReportedCart } from './ReportedCart';
import { reportToInsider } from './reportToInsider';

const DEFAULT_CURRENCY = 'BRL';
const DAY_AS_TEXT = 'dddd, D [de] MMMM [às] HH[:]mm';
const APPOINTMENT_PATHS = ['duration', 'isOnlinePayment', 'professional.id', 'professional.displayName'];

class InsiderPurchaseClass {
  beginCheckout(cart: ReportedCart): void {
    reportToInsider('beginCheckout', () => {
      engagement.clearCart();
      LoggerService.debug('[INSIDER] begin_checkout');
      const products = this.createCartProducts(cart);
      engagement.visitCartPage(products);
      for (const product of products) engagement.addToCart(product);
    });
  }

  purchase(cart: ReportedCart | null | undefined, from?: string): void {
    if (!cart) return;
    reportToInsider('purchase', () => {
      for (const product of this.createCartProducts(cart, 'purchase')) {
        InsiderHelpers.setAttributes(product, { from });
        LoggerService.debug('[INSIDER] purchase', JSON.stringify(product));
        engagement.purchase(product.id, product);
      }
    });
  }

  finalizeCart(): void {
    LoggerService.debug('[INSIDER] finalizeCart');
    reportToInsider('finalizeCart', () => engagement.clearCart());
  }

  createCartProducts(cart: ReportedCart, kind?: 'purchase'): EngagementProduct[] {
    return [this.createAppointmentProduct(cart, kind), createPlanProduct(cart)].filter((product) => !!product);
  }

  createAppointmentProduct(cart: ReportedCart, kind?: 'purchase'): EngagementProduct | undefined {
    const { appointment } = cart.items;
    if (!appointment) return undefined;
    const { professional } = appointment;
    const product = InsiderHelpers.createProduct({
      id: String(appointment.id),
      name: professional.displayName,
      taxonomy: [professional.mainType ?? ''],
      imageURL: professional.imageUrl ?? '',
      price: appointment.price,
      currency: cart.currency || DEFAULT_CURRENCY,
    });
    if (!product) return undefined;

    if (kind === 'purchase') {
      const { title, type } = this.getPlan(cart.products);
      product.salePrice = cart.summary?.totalClientCharge?.value ?? undefined;
      InsiderHelpers.setAttributes(product, { plan_name: title, plan_type: type });
    }
    product.quantity = 1;
    InsiderHelpers.setAttributes(product, {
      specialty: translateType(professional.mainType ?? ''),
      source: cart.source || 'mobile-app',
      type: appointment.professionalAddress ? 'presencial' : 'online',
      appointment_day_as_text: sentenceCase(formatDate(appointment.day, DAY_AS_TEXT)),
      timezone: locale.timeZone(),
      day: new Date(appointment.day),
      slug: professional.slug,
      created_at: new Date(appointment.createdAt),
    });
    InsiderHelpers.setCustomAttributes(product, appointment, APPOINTMENT_PATHS);
    return product;
  }

  getPlan(products: ReportedCart['products']): { title?: string; type?: string | null } {
    const plan = products?.data?.find(({ selected }) => selected);
    return { title: plan?.title, type: plan?.type };
  }
}

function createPlanProduct({ items: { plan }, currency }: ReportedCart): EngagementProduct | undefined {
  if (!plan) return undefined;
  const product = InsiderHelpers.createProduct({
    id: String(plan.id),
    name: plan.name ?? '',
    taxonomy: ['plan'],
    imageURL: plan.imageUrl ?? '',
    price: plan.price ?? 0,
    currency: currency || DEFAULT_CURRENCY,
  });
  return product && { ...product, quantity: 1 };
}

export const InsiderPurchase = new InsiderPurchaseClass();
