import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart, CartCard } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { selectedOption, selectOptions, withVoucher } from 'app/services/checkout/cartOptions';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import { type PaymentOption, PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { unsettledPayments } from 'app/services/checkout/unsettledPayments';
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
  // The cart whose payment may have gone through: a try that has failed may have arrived all the same, also one that
  // was made in an earlier checkout. Nothing once it is known that no money was taken.
  const opened = state.currentCart();
  let tried = opened && (unsettledPayments.find(opened) ?? opened);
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
    forgetTry();
    onPurchase(cart, from);
    setCart(cart);
    return cart;
  }

  function forgetTry(): void {
    if (tried) unsettledPayments.forget(tried);
    tried = undefined;
  }

  /** A changed cart can bring a new payment, so one that went through is brought to its end instead. */
  async function post(cart: Cart, changes: Partial<Cart>, onFailure: (error: unknown) => false = fail) {
    try {
      const order = tried && (await findOrder(tried));
      if (order) return complete(order) !== false;
      forgetTry();
      setCart(await CheckoutService.updateCart({ ...cart, ...changes }));
      return true;
    } catch (error) {
      return onFailure(error);
    }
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

  const change = guarded((cart, changes: Partial<Cart>) => post(cart, changes));
  const setPaymentMethod = guarded((cart, type: PaymentOption, cardId?: string) =>
    post(cart, { paymentMethods: selectMethod(cart.paymentMethods, type, cardId) }),
  );

  return {
    setCart,
    setPaymentMethod,
    changeSelectedCreditCards: (cardId: string) => setPaymentMethod(PaymentOptions.Card, cardId),

    /** Replaces one field of the cart. */
    updateCart: <Key extends keyof Cart>(key: Key, value: Cart[Key]) => change({ [key]: value }),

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
      selectedOption(cart.products) ? post(cart, { products: selectOptions(cart.products) }) : true,
    ),

    sendVoucher: guarded((cart, code: string) => postVouchers(cart, withVoucher(cart, code))),
    removeAllVouchers: guarded((cart) => postVouchers(cart, selectOptions(cart.vouchers))),
    clearVoucherError: () => state.setVoucherError(undefined),

    reload: guarded(async (cart) => {
      try {
        setCart(await CheckoutService.getCart(cart.id));
        return true;
      } catch (error) {
        return fail(error);
      }
    }),

    /** Pays, and gives the finalized cart. */
    confirmPurchase: guarded(async (shown, from?: string): Promise<Cart | false> => {
      try {
        const stored = await CheckoutService.getCart(shown.id);
        const cart = { ...shown, summary: stored.summary };
        const formerTry = tried && !hasSameIntent(tried, cart) ? await findOrder(tried) : undefined;
        const order = formerTry ?? (await findOrder(cart, stored));
        if (order) return complete(order, from);

        // What is charged is the server's total, which must be the one on the screen.
        if (totalOf(stored) !== totalOf(shown)) {
          setCart(stored);
          throw new CheckoutError(checkoutTranslation('API_ERRORS.TOTAL_CHANGED'));
        }
        tried = cart;
        unsettledPayments.keep(cart);
        const payment = await collectPayment(cart);
        // A Pix code that nobody has seen is paid by nobody.
        if (payment.nextAction) forgetTry();
        return complete({ ...(await finalize(cart)), ...payment }, from);
      } catch (error) {
        return failPayment(error);
      }
    }),

    /**
     * Brings a payment that seemed to fail to its end, and charges nothing. Gives the finalized cart, or "unpaid" when
     * no money was taken: only then is it safe to buy the same thing in another cart.
     */
    resumePurchase: guarded(async (): Promise<Cart | 'unpaid' | false> => {
      if (!tried) return 'unpaid';
      try {
        const order = await findOrder(tried);
        if (order) return complete(order);
        forgetTry();
        return 'unpaid';
      } catch (error) {
        // The server has heard of the charge and will not take it, so it is the server's to give back.
        if (isCartRefusal(error)) forgetTry();
        return failPayment(error);
      }
    }),
  };
}

const totalOf = ({ summary }: Cart) => summary?.totalClientCharge?.value ?? undefined;

const hasSameIntent = (one: Cart, other: Cart) =>
  one.id === other.id && one.summary?.clientSecret === other.summary?.clientSecret;

/**
 * The order that has come of a cart, however little was heard of it: one whose money was taken is finalized now. Nothing
 * when there is none, so that the cart may be changed, paid, or bought anew. Throws while that can't be told.
 */
async function findOrder(cart: Cart, storedCart: Cart | Promise<Cart | undefined> = findStored(cart)) {
  const [isPaid, stored] = await Promise.all([isCharged(cart), storedCart]);
  if (isPaid) return { ...(stored?.finalized ? stored : await finalize(cart)), isPaid };
  // A Pix code that nobody has seen is paid by nobody.
  const isPix = stored?.paymentMethods?.some(({ type, selected }) => selected && type === PaymentOptions.Pix);
  return stored?.finalized && !isPix ? stored : undefined;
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
