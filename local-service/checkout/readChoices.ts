import type { ICartChoices, ICartRecord } from 'local-service/data/carts';
import { VOUCHERS } from 'local-service/data/vouchers';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import type { Service } from 'local-service/Service';
import { cardsOf } from './describeCart';
import { priceCart } from './priceCart';
import { canStillBePaid, hasPixExpired, replaceIntent } from './purchases';

const entriesOf = (record: Fields | undefined, name: string) =>
  record?.list(name, []).map((entry) => new Fields(entry)) ?? [];
const selectedOf = (entries: Fields[]) => entries.find((entry) => entry.flag('selected', false));
const partOf = (record: Fields | undefined, name: string) => (record?.has(name) ? record.record(name) : undefined);

/** Of a posted cart only the choices count. Its amounts are never believed. */
export function readChoices(service: Service, cart: ICartRecord, body: Fields): ICartChoices {
  const methods = entriesOf(body, 'paymentMethods');
  const cards = methods.flatMap((method) => entriesOf(method, 'cards'));
  const voucherCode = selectedOf(entriesOf(partOf(body, 'vouchers'), 'data'))?.values.id;
  const choices = {
    method: selectedOf(methods)?.text('type'),
    subscriptionId: selectedOf(entriesOf(partOf(body, 'products'), 'data'))?.text('id'),
    voucherCode: voucherCode === undefined ? undefined : takeVoucher(service, cart, String(voucherCode)),
    takesSuggestedPlan: partOf(partOf(body, 'suggestedContent'), 'suggestion')?.flag('isSelected', false),
  };

  for (const posted of cards) takeNewCard(service, cart, posted);
  const cardId = cardIdOf(selectedOf(cards)?.text('id'));
  return { ...choices, cardId: cardsOf(service, cart).find(({ id }) => id === cardId)?.id };
}

/** The processor makes a card of a token, with an id of its own, and never takes the token again. */
const cardIdOf = (id: string | undefined) => id?.replace(/^tok_/, 'card_');

function takeNewCard(service: Service, cart: ICartRecord, posted: Fields): void {
  const card = service.state.cards.find(({ id, userId }) => id === posted.text('id') && !userId);
  if (!card) return;
  const onlyInCart = { id: cart.id, save: posted.flag('save', false) };
  Object.assign(card, { id: cardIdOf(card.id), userId: cart.userId, onlyInCart });
}

function takeVoucher(service: Service, cart: ICartRecord, typed: string): string {
  const voucher = VOUCHERS.find(({ code }) => code === typed.trim().toUpperCase());
  const professional = priceCart(service, cart).session?.professional;
  if (
    !voucher ||
    (voucher.isCourtesy && professional?.featuredProfessional?.courtesySession?.voucherId !== voucher.code)
  ) {
    throw new Refusal(400, 'InvalidVoucher', 'Não encontramos este cupom. Confira o código.');
  }
  const rivals = service.state.carts.filter(
    (other) =>
      other !== cart &&
      other.userId === cart.userId &&
      other.voucherCode === voucher.code &&
      (!voucher.isCourtesy || priceCart(service, other).session?.professional.id === professional?.id),
  );
  if (rivals.some((other) => hasSpentVoucher(service, other))) {
    throw new Refusal(400, 'InvalidVoucher', 'Você já usou este cupom.');
  }
  // The voucher moves here from any cart that is still open, whose lower amount can then no longer be charged.
  for (const other of rivals) {
    if (other.finalized) continue;
    other.voucherCode = undefined;
    replaceIntent(other);
  }
  return voucher.code;
}

/** An expired Pix gives its voucher back, and so does a charge whose booking has lapsed. */
function hasSpentVoucher(service: Service, cart: ICartRecord): boolean {
  const { status } = cart.intent;
  if (status === 'refunded' || hasPixExpired(service, cart.intent)) return false;
  if (cart.finalized && status !== 'awaits-pix') return true;
  return (!!cart.finalized || status === 'succeeded') && canStillBePaid(service, cart);
}
