import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart, CartCard } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { hasSelectedOption, selectOptions, withVoucher } from 'app/services/checkout/cartOptions';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import { type PaymentOption, PaymentOptions } from 'app/services/checkout/PaymentOptions';
import type { Identifier } from 'app/services/Identifier';
import { checkoutTranslation } from '../checkoutTranslation';
import { selectMethod, withNewCard, withoutCards } from '../rules/paymentMethods';
import { collectPayment, isCharged } from './collectPayment';
import type { CheckoutState } from './createCheckoutState';
import { CheckoutError, resolveErrorMessage } from './resolveErrorMessage';
import { createCardToken } from './useStripe';

interface Reactions {
  showError(message: string): void;
  onPurchase(cart: Cart, from?: string): void;
}

/** All that a screen can do to the cart. A failure is shown here, leaves the cart as it was, and answers false. */
export function createCartOperations(state: CheckoutState, { showError, onPurchase }: Reactions) {
  const { guarded, setCart } = state;
  // A request that has failed may have arrived all the same: a payment, or a change of the cart.
  let mayHavePaid = false;
  let mayHaveChanged = false;
  const explain = (error: unknown) => resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_UNKNOWN'));

  function fail(error: unknown, message = explain(error), track = CheckoutAT.invalid): false {
    showError(message);
    track({ error: message });
    LoggerService.error(error, { scope: 'checkout', cartId: state.currentCart()?.id });
    return false;
  }

  function failPayment(error: unknown): false {
    const message = resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));
    return fail(error, message, CheckoutAT.paymentFailure);
  }

  function complete(cart: Cart, from?: string): Cart | false {
    if (cart.finalized !== true) {
      showError(checkoutTranslation('API_ERRORS.GENERIC_UNKNOWN'));
      return false;
    }
    onPurchase(cart, from);
    setCart(cart);
    return cart;
  }

  function hold(cart: Cart): true {
    mayHaveChanged = false;
    setCart(cart);
    return true;
  }

  function post(cart: Cart, changes: Partial<Cart>, onFailure: (error: unknown) => false = fail): Promise<boolean> {
    return CheckoutService.updateCart({ ...cart, ...changes }).then(hold, (error) => {
      if (!isCartRefusal(error)) mayHaveChanged = true;
      return onFailure(error);
    });
  }

  /** What is charged is the server's total, which must be the one on the screen. */
  async function requireShownTotal(shown: Cart): Promise<void> {
    const stored = await CheckoutService.getCart(shown.id);
    if (stored.summary?.totalClientCharge?.value === shown.summary?.totalClientCharge?.value) return;
    hold(stored);
    throw new CheckoutError(checkoutTranslation('API_ERRORS.TOTAL_CHANGED'));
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
        if (mayHaveChanged) await requireShownTotal(cart);
        mayHavePaid = true;
        const nextAction = await collectPayment(cart);
        // A Pix code that nobody has seen is paid by nobody.
        if (nextAction) mayHavePaid = false;
        finalized = { ...(await finalize(cart)), ...(nextAction && { nextAction }) };
      } catch (error) {
        return failPayment(error);
      }
      return complete(finalized, from);
    }),

    /**
     * Brings a payment that seemed to fail to its end, and charges nothing. Gives the finalized cart, or "unpaid" when
     * no money was taken: only then is it safe to buy the same thing in another cart.
     */
    resumePurchase: guarded(async (cart): Promise<Cart | 'unpaid' | false> => {
      if (!mayHavePaid) return 'unpaid';
      let finalized: Cart | undefined;
      try {
        finalized = await findStored(cart);
        if (!finalized?.finalized) {
          if (!(await isCharged(cart))) return 'unpaid';
          finalized = await finalize(cart);
        }
      } catch (error) {
        // The server has heard of the charge and will not take it, so it is the server's to give back.
        if (isCartRefusal(error)) mayHavePaid = false;
        return failPayment(error);
      }
      return complete(finalized);
    }),
  };
}

/** When it fails, the server's cart tells whether it has arrived, now or at an earlier try. */
async function finalize(cart: Cart): Promise<Cart> {
  try {
    return await CheckoutService.finalizeCart(cart);
  } catch (error) {
    const stored = await CheckoutService.getCart(cart.id).catch(() => undefined);
    if (stored?.finalized) return stored;
    throw error;
  }
}

/** Nothing when the server no longer keeps the cart, which says nothing about its money. */
async function findStored({ id }: Cart): Promise<Cart | undefined> {
  try {
    return await CheckoutService.getCart(id);
  } catch (error) {
    if (isCartRefusal(error)) return undefined;
    throw error;
  }
}
