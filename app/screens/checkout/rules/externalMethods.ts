import type { CartPaymentMethod } from 'app/services/checkout/Cart';
import { checkoutTranslation } from '../checkoutTranslation';

export type ExternalMethod = NonNullable<ReturnType<typeof externalMethods>>;

/** How to pay by a method that is paid outside the app, and where to send the proof. */
export function externalMethods(methods: CartPaymentMethod[] | undefined, type: string, userName: string) {
  const method = methods?.find((candidate) => candidate.type === type);
  if (!method) return undefined;

  const { title, details, label } = method;
  const evidenceEmail = method.evidenceEmail ?? '';
  const link = checkoutTranslation('SEND_RECEIPT_EMAIL_LINK', {
    email: encodeURIComponent(evidenceEmail).replace('%40', '@'),
    methodName: encodeURIComponent(title),
    useName: encodeURIComponent(userName),
  });
  return { title, details, email: { label: evidenceEmail, link }, body: { before: label ? `${label} ` : undefined } };
}
