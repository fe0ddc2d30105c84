import { LoggerService } from 'app/config/logging/LoggerService';
import { secretStorage } from 'app/platform/secretStorage';
import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import { oneAtATime } from 'app/utils/oneAtATime';
import { parseJson } from 'app/utils/parseJson';
import { tryTwice } from 'app/utils/tryTwice';
import type { Cart } from './Cart';

const KEY = 'unsettled-payments';
/** Whoever buys the same plan again after that means it. */
const LIFETIME_MS = 24 * 60 * 60_000;

/** A cart, with the payment that was tried: the cart may have got another one since. */
export type TriedCart = Pick<Cart, 'id' | 'summary'>;

interface Purchase {
  appointment?: { id: Identifier } | null;
  plan?: { id: Identifier } | null;
}

type Records = Record<string, TriedCart & { triedAt: number }>;

const nameOfPayer = () => `${VelmoriApiAdapter.currentUserId} `;

/** The same session or plan can come in another cart, which knows nothing of the first one's charge. */
function nameOf({ appointment, plan }: Purchase): string {
  return nameOfPayer() + (appointment ? `session ${appointment.id}` : `plan ${plan?.id}`);
}

async function read(): Promise<Records> {
  const stored = parseJson(await tryTwice(() => secretStorage.get(KEY)));
  const entries = Object.entries(isRecord(stored) ? (stored as Records) : {});
  return Object.fromEntries(entries.filter(([, { triedAt }]) => Date.now() - triedAt < LIFETIME_MS));
}

/** Each change writes all records, and several payments can end at the same time. */
const inTurn = oneAtATime();

/** Gives false when nothing was kept for the purchase. */
function write(purchase: Purchase, record?: Records[string]): Promise<boolean> {
  const name = nameOf(purchase);
  return inTurn(async () => {
    const records = await read().catch(logFailure);
    const { [name]: former, ...others } = records ?? {};
    await secretStorage.set(KEY, JSON.stringify(record ? { ...others, [name]: record } : others)).catch(logFailure);
    return !records || former !== undefined;
  });
}

function logFailure(error: unknown): undefined {
  LoggerService.error(error, { scope: 'unsettledPayments' });
}

/**
 * Payments that may have gone through although nothing was heard of them. They outlive the checkout and the app's
 * process, which phones like to end while somebody is on their bank's page. A storage that fails stops no payment.
 */
export const unsettledPayments = {
  async find(purchase: Purchase): Promise<TriedCart | undefined> {
    const name = nameOf(purchase);
    return (await read().catch(logFailure))?.[name];
  },

  /** All of the current user's. */
  async findAll(): Promise<TriedCart[]> {
    const own = Object.entries((await read().catch(logFailure)) ?? {}).filter(([name]) =>
      name.startsWith(nameOfPayer()),
    );
    return own.map(([, tried]) => tried);
  },

  async keep({ id, items, summary }: Cart): Promise<void> {
    const { clientSecret, clientPaymentIntent } = summary ?? {};
    await write(items, { id, summary: { clientSecret, clientPaymentIntent }, triedAt: Date.now() });
  },

  /** Gives false when it was forgotten before: whoever did that has told of the purchase. */
  forget: (purchase: Purchase) => write(purchase),

  /** For a person who leaves the phone to somebody else. */
  forgetAll: () => inTurn(() => secretStorage.remove(KEY)),
};
