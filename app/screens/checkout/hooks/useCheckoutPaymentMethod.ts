import { useUserName } from 'app/components/auth/useUserName';
import type { CartCard, CartPaymentMethod } from 'app/services/checkout/Cart';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { checkoutTranslation } from '../checkoutTranslation';
import { paymentIcons } from '../components/paymentIcons';
import { useCheckout } from '../context/useCheckout';
import { externalMethods } from '../rules/externalMethods';
import { isFree, offeredMethods } from '../rules/paymentMethods';

export type SavedCard = ReturnType<typeof toSavedCard>;

/** The cart's methods, cards and voucher as the screens show them. */
export function useCheckoutPaymentMethod() {
  const checkout = useCheckout();
  const userName = useUserName();
  const { vouchers, voucherError, country, isLoading } = checkout;
  const { setPaymentMethod, addCreditCard, removeCreditCards, removeAllVouchers } = checkout;
  const paymentMethods = checkout.paymentMethods ?? [];

  return {
    isLoading,
    country,
    /** True if there is nothing to pay. Undefined while no method is chosen. */
    selected: isFree(checkout) || describeChoice(checkout.currentPaymentMethod),
    methods: offeredMethods(paymentMethods).map(toChoice),
    setPaymentMethod,
    availableCard: paymentMethods.find(({ type }) => type === PaymentOptions.Card)?.cards?.map(toSavedCard) ?? [],
    changeCreditCard: checkout.changeSelectedCreditCards,
    addCreditCard,
    removeCreditCards,
    voucher: vouchers.find(({ selected }) => selected),
    voucherError,
    removeAllVouchers,
    paypal: externalMethods(paymentMethods, PaymentOptions.Paypal, userName),
    wireTransfer: externalMethods(paymentMethods, PaymentOptions.BankTransfer, userName),
  };
}

function toChoice({ title, type }: CartPaymentMethod) {
  return { label: title, icon: paymentIcons.ofKind(type), type };
}

function toSavedCard({ id, last4, brand, selected }: CartCard) {
  const label = checkoutTranslation('PAYMENT_METHOD.CREDIT_CARD_MASK', { last4 });
  return { id, label, selected: selected === true, BrandIcon: paymentIcons.ofBrand(brand) };
}

function describeChoice(method: CartPaymentMethod | undefined) {
  if (method?.type !== PaymentOptions.Card) return method && toChoice(method);
  const card = method.cards?.map(toSavedCard).find(({ selected }) => selected);
  return card && { label: card.label, icon: card.BrandIcon ?? paymentIcons.ofKind(method.type), type: method.type };
}
