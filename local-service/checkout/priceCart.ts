import { type ICartRecord, SUGGESTED_PLAN_ID } from 'local-service/data/carts';
import { VOUCHERS } from 'local-service/data/vouchers';
import { requireAppointment } from 'local-service/rules/appointments';
import { findProfessional } from 'local-service/rules/findProfessional';
import { isCoveredBy, priceOfSession } from 'local-service/rules/priceOfSession';
import { requirePlanOffer } from 'local-service/rules/requirePlanOffer';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

export type CartPrice = ReturnType<typeof priceCart>;

const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** What a cart holds, what it could hold, and what it comes to. */
export function priceCart(service: Service, cart: ICartRecord) {
  const session = cart.appointmentId === undefined ? undefined : priceSession(service, cart, cart.appointmentId);
  const takenSuggestion = cart.takesSuggestedPlan ? session?.suggestedOffer : undefined;
  const boughtOffer = cart.planId ? requirePlanOffer(cart.planId) : takenSuggestion;

  const discounts: { label: string; value: number }[] = [];
  let total = (session?.listPrice ?? 0) + (boughtOffer?.plan.price ?? 0);
  function take(label: string, value: number) {
    if (value > 0) discounts.push({ label, value: toCents(value) });
    total = toCents(total - toCents(value));
  }

  if (session && takenSuggestion) take('primeira sessão do plano', session.listPrice);
  else if (session?.subscription) take(session.subscription.plan.name, session.listPrice - session.price);

  const offered = VOUCHERS.find(({ code }) => code === cart.voucherCode);
  const [firstName] = session?.professional.slug.split('-') ?? [];
  const voucher = offered && { ...offered, title: offered.isCourtesy ? `${firstName}-sessao-cortesia` : offered.code };
  // A voucher is for a session. It lowers a plan's price only in a cart without a session.
  const voucherBase = takenSuggestion ? 0 : total;
  if (voucher) take(voucher.title, (voucherBase * voucher.percentage) / 100);

  return { session, boughtOffer, voucher, discounts, total };
}

function priceSession(service: Service, { userId, subscriptionId }: ICartRecord, appointmentId: number) {
  const appointment = requireAppointment(service, userId, appointmentId);
  const professional = findProfessional(appointment.professionalId);
  const held = subscriptionsOf(service, userId).filter(({ status }) => status !== 'canceled');
  const usable = held.filter((each) => priceOfSession(professional, each).terms);
  const subscription = usable.find(({ id }) => id === subscriptionId);

  const suggestion = requirePlanOffer(SUGGESTED_PLAN_ID);
  const suggestedOffer = held.length === 0 && isCoveredBy(professional, suggestion) ? suggestion : undefined;
  return {
    appointment,
    professional,
    usable,
    subscription,
    suggestedOffer,
    ...priceOfSession(professional, subscription),
  };
}
