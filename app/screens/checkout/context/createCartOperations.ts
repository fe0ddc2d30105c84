import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart, CartCard } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { hasSelectedOption, selectOptions, withVoucher } from 'app/services/checkout/cartOptions';
import { type PaymentOption, PaymentOptions } from 'app/services/checkout/PaymentOptions';
import type { Identifier } from 'app/services/Identifier';
import { checkoutTranslation } from '../checkoutTranslation';
import { selectMethod, withNewCard, withoutCards } from '../rules/paymentMethods';
import { collectPayment } from './collectPayment';
import type { CheckoutState } from './createCheckoutState';
import { resolveErrorMessage } from './resolveErrorMessage';
import { createCardToken } from './useStripe';

interface Reactions {
  showError(message: string): void;
  onPurchase(cart: Cart, from?: string): void;
}

/** All that a screen can do to the cart. A failure is shown here, leaves the cart as it was, and answers false. */
export function createCartOperations(state: CheckoutState, { showError, onPurchase }: Reactions) {
  const { guarded, setCart } = state;
  const explain = (error: unknown) => resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_UNKNOWN'));

  function fail(error: unknown, message = explain(error), track = CheckoutAT.invalid): false {
    showError(message);
    track({ error: message });
    LoggerService.error(error, { scope: 'checkout', cartId: state.currentCart()?.id });
    return false;
  }

  function hold(cart: Cart): true {
    setCart(cart);
    return true;
  }

  function post(cart: Cart, changes: Partial<Cart>, onFailure: (error: unknown) => false = fail): Promise<boolean> {
    return CheckoutService.updateCart({ ...cart, ...changes }).then(hold, onFailure);
  }

  function postVouchers(cart: Cart, vouchers: Cart['vouchers']): Promise<boolean> {
    state.setVoucherError(undefined);
    return post(cart, { vouchers }, (error) => {
      const isRefusedCode = error instanceof HttpRequestError && error.json.message === 'InvalidVoucher';
      if (!isRefusedCode) return fail(error);
      state.setVoucherError(explain(error));
      return false;
    });
  }

  const setPaymentMethod = guarded((cart, type: PaymentOption, cardId?: string) =>
    post(cart, { paymentMethods: selectMethod(cart.paymentMethods, type, cardId) }),
  );

  return {
    setCart,
    setPaymentMethod,
    changeSelectedCreditCards: (cardId: string) => setPaymentMethod(PaymentOptions.Card, cardId),

    /** Replaces one field of the cart. It shows that it is busy, but does not wait its turn. */
    async updateCart<Key extends keyof Cart>(key: Key, value: Cart[Key]): Promise<boolean> {
      const cart = state.currentCart();
      return cart ? state.whileBusy(() => post(cart, { [key]: value })) : false;
    },

    /** Takes the card from the card field. When the processor refuses it, this shows why and then throws. */
    addCreditCard: guarded(async (cart, name: string, save: boolean): Promise<CartCard | false> => {
      const { id, card } = await createCardToken(name).catch((error) => {
        showError(explain(error));
        throw error;
      });
      const { last4, expMonth, expYear, brand } = card;
      const added = { id, last4: String(last4), name, expMonth, expYear, brand, isNew: true, save, selected: true };
      return (await post(cart, { paymentMethods: withNewCard(cart.paymentMethods, added) })) && added;
    }),

    removeCreditCards: guarded(async (cart, cardIds: string[]) => {
      const paymentMethods = withoutCards(cart.paymentMethods, cardIds);
      setCart({ ...cart, paymentMethods });
      if (await CheckoutService.removeCards(cardIds).catch(() => false)) {
        // The cards are gone, whether or not the cart follows.
        await post(cart, { paymentMethods });
        return true;
      }
      // Some of them may be gone all the same.
      setCart(await CheckoutService.getCart(cart.id).catch(() => cart));
      return false;
    }),

    setSelectedPlan: guarded((cart, productId: Identifier) =>
      post(cart, { products: selectOptions(cart.products, ({ id }) => id === productId) }),
    ),
    removeAllSelectedPlans: guarded(async (cart) =>
      hasSelectedOption(cart.products) ? post(cart, { products: selectOptions(cart.products) }) : true,
    ),

    sendVoucher: guarded((cart, code: string) => postVouchers(cart, withVoucher(cart, code))),
    removeAllVouchers: guarded((cart) => postVouchers(cart, selectOptions(cart.vouchers))),
    clearVoucherError: () => state.setVoucherError(undefined),

    reload: guarded((cart) => CheckoutService.getCart(cart.id).then(hold, fail)),

    /** Pays, and gives the finalized cart. */
    confirmPurchase: guarded(async (cart, from?: string): Promise<Cart | false> => {
      let finalized: Cart;
      try {
        const nextAction = await collectPayment(cart);
        finalized = { ...(await CheckoutService.finalizeCart(cart)), ...(nextAction && { nextAction }) };
      } catch (error) {
        const message = resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));
        return fail(error, message, CheckoutAT.paymentFailure);
      }
      if (finalized.finalized !== true) {
        showError(checkoutTranslation('API_ERRORS.GENERIC_UNKNOWN'));
        return false;
      }
      onPurchase(finalized, from);
      setCart(finalized);
      return finalized;
    }),
  };
}
