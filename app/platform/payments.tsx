import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';
import { http } from './http';
import { BankPage, showBankPage } from './payment-sdk/BankPage';
import { LocalCardField, typedCard } from './payment-sdk/LocalCardField';
import type {
  CardToken,
  IPaymentsProviderProps,
  PaymentError,
  PaymentIntent,
  PaymentIntentStatus,
  Payments,
} from './payment-sdk/paymentTypes';
import { serviceAddress } from './serviceAddress';

// The local version. Its processor is part of the local service, which takes test cards alone and moves no money.

/** The error's code for a charge that the bank has not confirmed. In any other state it went through, or still may. */
const REFUSALS: Partial<Record<PaymentIntentStatus, string>> = {
  RequiresAction: 'Canceled',
  RequiresPaymentMethod: 'Failed',
  Canceled: 'Failed',
};

type IntentAnswer = { paymentIntent: PaymentIntent; bankPageUrl?: string };

async function askProcessor<Success>(operation: string, body: object) {
  const { status, text } = await http.send({
    method: 'POST',
    url: `${serviceAddress}/processor/${operation}`,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  const answer = status === 200 ? parseJson(text) : undefined;
  if (isRecord(answer)) return answer as (Success & { error?: undefined }) | { error: PaymentError };
  return { error: { code: 'Unknown', message: `The processor gave no answer (status ${status})` } };
}

export const payments: Payments = {
  async start() {},

  async createToken(name) {
    const card = typedCard();
    if (!card) return { error: { code: 'Failed', message: 'Card details not complete' } };
    return askProcessor<{ token: CardToken }>('tokens', { ...card, name });
  },

  retrievePaymentIntent: (clientSecret) => askProcessor<IntentAnswer>('intents/retrieve', { clientSecret }),

  async confirmPayment(clientSecret, paymentMethodId) {
    const answer = await askProcessor<IntentAnswer>('intents/confirm', { clientSecret, paymentMethodId });
    // As with the SDK, a lost answer looks like a refused card, though the card may have been charged.
    if (answer.error?.code === 'Unknown') return { error: { ...answer.error, code: 'Failed' } };
    if (answer.error || !answer.bankPageUrl) return answer;

    await showBankPage(answer.bankPageUrl);
    const outcome = await payments.retrievePaymentIntent(clientSecret);
    const code = outcome.error ? undefined : REFUSALS[outcome.paymentIntent.status];
    // When the person closes the bank's page, its question is withdrawn, as the SDK does: nobody can confirm it later.
    if (code === REFUSALS.RequiresAction) await http.send({ method: 'POST', url: answer.bankPageUrl, headers: {} });
    return code ? { error: { code, message: 'The bank did not confirm the payment' } } : outcome;
  },
};

export function PaymentsProvider({ children }: IPaymentsProviderProps) {
  return (
    <>
      {children}
      <BankPage />
    </>
  );
}

export const CardField = LocalCardField;
