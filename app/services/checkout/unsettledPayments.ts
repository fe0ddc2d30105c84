import { LoggerService } from 'app/config/logging/LoggerService';
import { secretStorage } from 'app/platform/secretStorage';
import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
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

async function write(purchase: Purchase, record?: Records[string]): Promise<void> {
  const name = nameOf(purchase);
  const { [name]: _former, ...others } = await read().catch(logFailure);
  await secretStorage.set(KEY, JSON.stringify(record ? { ...others, [name]: record } : others)).catch(logFailure);
}

function logFailure(error: unknown): Records {
  LoggerService.error(error, { scope: 'unsettledPayments' });
  return {};
}

/**
 * Payments that may have gone through although nothing was heard of them. They outlive the checkout and the app's
 * process, which phones like to end while somebody is on their bank's page. A storage that fails stops no payment.
 */
export const unsettledPayments = {
  async find(purchase: Purchase): Promise<TriedCart | undefined> {
    const name = nameOf(purchase);
    return (await read().catch(logFailure))[name];
  },

  /** All of the current user's. */
  async findAll(): Promise<TriedCart[]> {
    const own = Object.entries(await read().catch(logFailure)).filter(([name]) => name.startsWith(nameOfPayer()));
    return own.map(([, tried]) => tried);
  },

  async keep({ id, items, summary }: Cart): Promise<void> {
    const { clientSecret, clientPaymentIntent } = summary ?? {};
    await write(items, { id, summary: { clientSecret, clientPaymentIntent }, triedAt: Date.now() });
  },

  forget: (purchase: Purchase) => write(purchase),

  /** For a person who leaves the phone to somebody else. */
  forgetAll: () => secretStorage.remove(KEY),
};
