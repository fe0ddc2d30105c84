import { aSubscription } from 'testing/aSubscription';
import { formatMembershipPrice, membershipStatusLines, regularStatusLines } from './planStatus';

const now = new Date('2030-03-10T12:00:00Z');
const [past, future] = ['2030-03-01T12:00:00Z', '2030-04-01T12:00:00Z'];
const credits = { available: 2 };

test.each([
  ['running', { currentPeriodEndsAt: future }, ['Renova em 01/04/2030'], ['Renova em 01/04/2030']],
  [
    'cancelled',
    { canceledAt: past, currentPeriodEndsAt: future, credits },
    ['2 Créditos disponíveis', 'O plano expira em 01/04/2030'],
    ['2 Créditos disponíveis', 'O plano expira em 01/04/2030'],
  ],
  [
    'over',
    { canceledAt: past, currentPeriodEndsAt: past },
    ['Expirou em 01/03/2030'],
    ['O plano expira em 01/03/2030'],
  ],
  [
    'not yet billed',
    { billingCycleAnchor: future, credits },
    ['2 Créditos disponíveis'],
    ['Créditos disponíveis em: 01/04/2030'],
  ],
])('a plan that is %s', (_case, facts, regular, membership) => {
  expect(regularStatusLines(aSubscription(facts), now)).toEqual(regular);
  expect(membershipStatusLines(aSubscription(facts), now)).toEqual(membership);
});

test.each([
  [99, '99.00'],
  [14.99, '14.99'],
  [149.9, '149.9'],
  [149.99, '149.99'],
  [1299.9, '1299.90'],
  [9.9, '9.90'],
])('the price %d reads %s', (price, text) => {
  expect(formatMembershipPrice(price)).toBe(text);
});
