import type { PaymentIntentStatus } from 'app/platform/payment-sdk/paymentTypes';
import { isRecord } from 'app/utils/isRecord';

const ConfirmPaymentIntentStatus = {
  Succeeded: 'succeeded',
  RequiresConfirmation: 'requires_confirmation',
  Canceled: 'canceled',
  Processing: 'processing',
  RequiresAction: 'requires_action',
  RequiresCapture: 'requires_capture',
  Unknown: 'unknown',
} as const satisfies Partial<Record<PaymentIntentStatus, string>>;

export interface PixQrCode {
  image_url_png: string;
  /** The code to copy and paste into a bank's app. */
  data: string;
  /** Unix time, in seconds. */
  expires_at: number;
}

interface PaymentNextAction {
  type: string;
  pix_display_qr_code?: PixQrCode;
}

/** The back end's reply to a confirmation. */
export interface RawPaymentIntent {
  id: string;
  status?: string;
  next_action?: PaymentNextAction | null;
}

/** Its `status` is in the payment SDK's words, so it can stand wherever the SDK's own intent does. */
export interface PaymentIntentResult {
  id: string;
  status?: PaymentIntentStatus | (string & {});
  nextAction?: PaymentNextAction | null;
}

export function parseResultPaymentIntent(raw: RawPaymentIntent): PaymentIntentResult {
  if (!isRecord(raw as unknown)) return raw;
  const { status, next_action: nextAction, ...rest } = raw;
  const known = Object.entries(ConfirmPaymentIntentStatus).find(([, text]) => text === status);
  return { ...rest, nextAction, status: known?.[0] ?? status };
}
