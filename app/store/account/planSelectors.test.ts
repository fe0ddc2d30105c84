import type { Subscription } from 'app/services/account/Subscription';
import { createAppStore } from 'app/store/createAppStore';
import { aSubscription } from 'testing/aSubscription';
import {
  beneficiaryPlansSelector,
  hasCoordinatedCareSubOnlyWithSubSelector,
  hasCorporateSubscriptionsSelector,
} from './planSelectors';

function holding(data?: Subscription[]) {
  const state = createAppStore().store.getState();
  const corporateSubscriptions = { ...state.account.corporateSubscriptions, data };
  return { ...state, account: { ...state.account, corporateSubscriptions } };
}

const CARE = { coordinatedCareType: 'screening', paymentOnlyWithSub: true };

test.each([
  ['not fetched', undefined, false, false],
  ['to activate', [aSubscription({ status: 'incomplete', validationCode: '' }, CARE)], false, false],
  ['to activate, validated', [aSubscription({ status: 'incomplete', validationCode: '7' }, CARE)], true, true],
  ['care that can be paid otherwise', [aSubscription({}, { ...CARE, paymentOnlyWithSub: false })], true, false],
])('a company plan: %s', (_case, plans, isHeld, isCare) => {
  const state = holding(plans);
  expect([hasCorporateSubscriptionsSelector(state), hasCoordinatedCareSubOnlyWithSubSelector(state)]).toEqual([
    isHeld,
    isCare,
  ]);
});

test('plans take dependents whatever their status', () => {
  const cancelled = aSubscription({ status: 'cancelled' }, { dependentsPlanId: 'family' });
  expect(beneficiaryPlansSelector(holding([aSubscription(), cancelled])).plans).toEqual([cancelled.plan]);
  expect(beneficiaryPlansSelector(holding([aSubscription()]))).toEqual({ subscriptions: [], plans: undefined });
});
