import type { Subscription } from 'app/services/account/Subscription';
import { aSubscription } from 'testing/aSubscription';
import { calculatePlanPrice, formatPlanPrice, shouldShowPlanButton } from './planOffer';
import { describeReschedulePolicy, formatEducationData } from './profileTexts';

const ownPlan = (maxPrice: number | undefined, differences?: Partial<Subscription>) =>
  aSubscription(
    { credits: { available: 1 }, ...differences },
    { type: 'periodic_subscription', products: [{ rules: [{ maxPrice }] }] },
  );

test.each([
  ['a visitor', [], false, false],
  ['no plans', [], true, true],
  ['a cancelled company plan', [aSubscription({ status: 'canceled' })], true, false],
  ['a credit that covers the price', [ownPlan(150)], true, false],
  ['a credit that does not', [ownPlan(149)], true, true],
  ['a plan without a ceiling', [ownPlan(undefined)], true, true],
  ['no credit left', [ownPlan(150, { credits: { available: 0 } })], true, true],
  ['a cancelled plan with a credit', [ownPlan(150, { status: 'canceled' })], true, true],
])('the plan offer, for %s', (_case, plans, isSignedIn, isOffered) => {
  expect(shouldShowPlanButton({ priceOneHour: 150 }, plans, isSignedIn)).toBe(isOffered);
});

test.each([
  [150, '540'],
  [99.9, '359,64'],
  [1250, '4500'],
])('four sessions of %d cost %s', (priceOneHour, text) => {
  expect(formatPlanPrice(calculatePlanPrice({ priceOneHour }))).toBe(text);
});

test("education is listed newest first, from either spelling of the server's fields", () => {
  const master = { educationType: 'master', title: ' Luto ', institution: 'USP', educationYear: 2015 };
  expect(formatEducationData([master, { education_type: 'other', title: 'Escuta' }])).toEqual([
    '**Escuta**',
    '**Mestrado:** **Luto**\nUSP - Conclusão em 2015',
  ]);
});

test.each([
  [90, 'até 1,5h antes'],
  [240, 'até 4h antes'],
  [Number.NaN, 'até 0h antes'],
])('a margin of %d minutes', (minutes, text) => {
  expect(describeReschedulePolicy('até X antes', minutes)).toBe(text);
});
