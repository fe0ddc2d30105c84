import { transformLicense } from 'app/components/professional/transformLicense';
import { translateType } from 'app/config/tables/translateType';
import type { ProfessionalAddress } from 'app/services/appointments/Appointment';
import type { Cart, CartAppointment, CartPlan, CartSuggestedPlan } from 'app/services/checkout/Cart';
import { LocaleService } from 'app/services/locale/LocaleService';
import { PlansService } from 'app/services/plans/PlansService';
import { ProfessionalTypeKeys } from 'app/services/professionals/ProfessionalTypeKeys';
import { formatDate } from 'app/utils/dates';
import { checkoutTranslation } from '../checkoutTranslation';
import { formatAmount } from './formatAmount';

export type AppointmentCard = ReturnType<typeof processAppointment>;
export type PlanCard = ReturnType<typeof processPlan>;
export type SuggestingPlanCard = ReturnType<typeof processSuggestingPlan>;

const NUMBER_OF_SUGGESTING_PERKS = 3;

export function processSuggestingPlan({ products, definition, price, currency }: CartSuggestedPlan) {
  const product = products?.find(({ suggestable, active }) => suggestable && active);
  // Some plans were saved with their line breaks written out, as a backslash and an "n".
  const perks = (definition?.perks ?? '').split(/(?:\\n)?\*/).map((perk) => perk.trim());
  return {
    title: product?.name ?? checkoutTranslation('SUGGESTING_PLAN.FALLBACK_TITLE'),
    perks: perks.filter(Boolean).slice(0, NUMBER_OF_SUGGESTING_PERKS),
    subtitle: checkoutTranslation('SUGGESTING_PLAN.SUBTITLE', { price: formatAmount(price, currency) }),
    footer: {
      text: checkoutTranslation('SUGGESTING_PLAN.FOOTER_FREE'),
      tag: checkoutTranslation('SUGGESTING_PLAN.FREE_TAG'),
    },
  };
}

export function processPlan(plan: CartPlan, currency: Cart['currency']) {
  const price = formatAmount(plan.price, currency);
  const period = plan.period?.period;
  const name = plan.name ?? checkoutTranslation('PRODUCT_PLAN.FALLBACK_TITLE');
  const priceTag = period === 'year' ? 'PRODUCT_PLAN.PRICE_TAG_YEAR' : 'PRODUCT_PLAN.PRICE_TAG_MONTH';
  return {
    title: plan.credits ? checkoutTranslation('PRODUCT_PLAN.PLAN_PROFESSIONAL_TITLE') : name,
    perks: perksOf(plan),
    priceTag: period ? checkoutTranslation(priceTag, { price }) : price,
    subtitle: checkoutTranslation('SUGGESTING_PLAN.SUBTITLE', { price }),
  };
}

/** Names the purchase in one line, for people who may read it anywhere in the app. */
export function describePurchase({ items: { appointment, plan } }: Pick<Cart, 'items'>): string {
  if (!appointment) return plan?.name ?? checkoutTranslation('PRODUCT_PLAN.FALLBACK_TITLE');
  const date = formatDate(appointment.day, checkoutTranslation('APPOINTMENT.SCHEDULING_DATE_FORMAT'));
  return checkoutTranslation('APPOINTMENT.IN_ONE_LINE', { professional: appointment.professional.displayName, date });
}

function perksOf({ id, credits, creditsLifetimeDays: lifetime }: CartPlan): string[] {
  const perks = PlansService.listPlansFromRemoteConfig().find((option) => option.id === id)?.definition?.perks;
  if (perks) return perks;
  return lifetime ? [checkoutTranslation('PRODUCT_PLAN.CREDIT_VALID_TIME', { appointments: credits, lifetime })] : [];
}

/** `isFree` is true when the person takes the suggested plan, which then pays for the session. */
export function processAppointment(appointment: CartAppointment, isFree: boolean, currency: Cart['currency']) {
  const { professional, professionalAddress, duration, isOnlinePayment, status, noShowPrice } = appointment;
  return {
    appointmentId: appointment.id,
    id: professional.id,
    avatar: professional.imageUrl,
    name: professional.displayName,
    license: transformLicense(professional.license),
    location: professional.location,
    mainType: professional.mainType,
    rating: professional.rating,
    price: isFree ? checkoutTranslation('SUGGESTING_PLAN.FREE_TAG') : formatAmount(appointment.price, currency),
    duration: duration ? checkoutTranslation('APPOINTMENT.DURATION', { duration }) : undefined,
    timeZone: LocaleService.getTimezone().replaceAll('_', ' '),
    date: formatDate(appointment.day, 'LLLL'),
    professionalAddress: professionalAddress && formatAddress(professionalAddress),
    isOnlinePayment,
    status,
    noShowPrice,
  };
}

function formatAddress({ street, number, postalCode, city }: ProfessionalAddress): string {
  const line = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');
  return `${line(street, number)}, ${line(postalCode?.replace(/(\d{5})(\d{3})/, '$1-$2'), city)}`;
}

/** "CRP: 06/12345 | SP" for a psychologist, "Psiquiatra | SP" for the others. */
export function describeProfession({ mainType, license, location }: AppointmentCard): string {
  const profession = mainType === ProfessionalTypeKeys.Psychologist ? `CRP: ${license}` : translateType(mainType);
  return [profession, location?.region].filter(Boolean).join(' | ');
}
