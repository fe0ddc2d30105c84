import type { CardDetails } from 'app/platform/payment-sdk/paymentTypes';

/** The first thing that is wrong with a typed card, or still missing. */
export function cardProblem(card: CardDetails | undefined) {
  if (card?.validNumber !== 'Valid') {
    // On Android the field tells the last digits of a valid card alone.
    return card?.last4 || card?.validNumber === 'Invalid' ? 'CARD_NUMBER' : 'CARD_NUMBER_REQUIRED';
  }
  if (card.validExpiryDate !== 'Valid') {
    return card.expiryMonth && card.expiryYear ? 'EXPIRATION_DATE' : 'EXPIRATION_DATE_REQUIRED';
  }
  if (card.validCVC !== 'Valid') return card.cvc ? 'CVC' : 'CVC_REQUIRED';
  return undefined;
}
