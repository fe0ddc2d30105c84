import type { CardDetails } from 'app/platform/payment-sdk/paymentTypes';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { aCartAppointment, paymentMethods } from 'testing/aCart';
import { calculateExpirationMinutes } from '../pix/pixPayment';
import { holdState } from '../summary/timer/holdState';
import { cardProblem } from './cardProblem';
import { chargeLines } from './chargeLines';
import { externalMethods } from './externalMethods';
import { isReadyToPay } from './paymentMethods';
import { processAppointment, processSuggestingPlan } from './productCards';
import { ruleIsShowBillingModal } from './ruleIsShowBillingModal';

test("the lines show the server's amounts, whatever they add up to", () => {
  const lines = chargeLines({
    appointment: aCartAppointment(),
    suggestedContent: { suggestion: { isSelected: true }, plan: { id: 1, price: 20, currency: 'eur' } },
    summary: { totalClientCharge: { value: 1 }, discounts: [{ label: 'Ana_1-Sessao-Cortesiaa', value: 140 }] },
    isIncludedInPlan: false,
  });
  expect(lines.map(({ label, value }) => `${label} ${value}`.replace(/\s/g, ' '))).toEqual([
    'Sessão R$ 140,00',
    'Plano € 20,00',
    expect.stringMatching(/^Desconto: sessão (de )?cortesia − R\$ 140,00$/i),
    'Total R$ 1,00',
  ]);
});

test.each([
  ['free', { value: 0 }, undefined, true],
  ['with a card', { value: 140 }, 'card', true],
  ['without a way to pay', { value: 140 }, undefined, false],
  ['whose total is unknown, and loaded by the press', { value: null }, undefined, true],
])('whether the button can be pressed for a cart %s', (_case, totalClientCharge, method, isReady) => {
  expect(isReadyToPay({ summary: { totalClientCharge }, paymentMethods: paymentMethods(method) })).toBe(isReady);
});

test('a suggested plan shows its first three perks', () => {
  const plan = { id: 1, definition: { perks: '* um\\n* dois ** três * quatro' } };
  expect(processSuggestingPlan(plan).perks).toEqual(['um', 'dois', 'três']);
});

test.each([
  ['01310100', 'Rua A 1, 01310-100 Santos'],
  [undefined, 'Rua A 1, Santos'],
])('an office with the postal code %s', (postalCode, expected) => {
  const professionalAddress = { street: 'Rua A', number: '1', postalCode, city: 'Santos' };
  expect(processAppointment(aCartAppointment({ professionalAddress }), false, 'brl').professionalAddress).toBe(
    expected,
  );
});

test("no sign in a name can break the link of the receipt's e-mail", () => {
  const paypal = externalMethods([{ type: 'paypal', title: 'A&B', evidenceEmail: 'a+b@c.br' }], 'paypal', 'Zé #1');
  expect(paypal?.email.link).toBe('mailto:a%2Bb@c.br?subject=Comprovante%20-%20A%26B%20-%20Z%C3%A9%20%231');
});

test.each([
  ['complete', {}, false],
  ['one name', { displayName: 'Ana' }, true],
  ['no document', { fiscalId: '' }, true],
  ['a foreign document', { fiscalId: '', foreignFiscalInformation: { country: 'PT', foreignFiscalId: '123' } }, false],
  ['no address', { foreignAddress: false }, true],
])('billing data: %s', (_case, changes, isMissing) => {
  const profile = { displayName: 'Ana Lima', fiscalId: '1', foreignAddress: true, ...changes } as AccountProfile;
  expect(ruleIsShowBillingModal(profile)).toBe(isMissing);
});

test.each([
  [{ validNumber: 'Incomplete', last4: '4241' }, 'CARD_NUMBER'],
  [{ validNumber: 'Invalid', last4: '' }, 'CARD_NUMBER'],
  [{ validNumber: 'Incomplete' }, 'CARD_NUMBER_REQUIRED'],
  [{ validExpiryDate: 'Invalid', expiryMonth: 1, expiryYear: 20 }, 'EXPIRATION_DATE'],
  [{ validExpiryDate: 'Incomplete', expiryMonth: 1 }, 'EXPIRATION_DATE_REQUIRED'],
  [{ validCVC: 'Incomplete' }, 'CVC_REQUIRED'],
  [{}, undefined],
] as const)('a card with %o', (changes, problem) => {
  const card: CardDetails = { complete: false, validNumber: 'Valid', validExpiryDate: 'Valid', validCVC: 'Valid' };
  expect(cardProblem({ ...card, ...changes })).toBe(problem);
});

test.each([
  [885_001, 'POSITIVE'],
  [885_000, 'WARNING'],
  [1000, 'WARNING'],
  [999, 'NEGATIVE'],
])('a hold with %i ms left is %s', (timeLeft, state) => {
  expect(holdState(timeLeft)).toBe(state);
});

test.each([
  [541, 0, 10],
  [600, 0, 10],
  [-5, 10, 0],
  [1500, 10, 10],
  [1500, 0, 25],
])('a Pix code with %i s left and a cap of %i counts %i minutes', (seconds, cap, minutes) => {
  expect(calculateExpirationMinutes(1000 + seconds, 1_000_000, cap)).toBe(minutes);
});

test('a Pix code without a known end has the whole time', () => {
  expect(calculateExpirationMinutes(null, 1_000_000, 8)).toBe(8);
});
