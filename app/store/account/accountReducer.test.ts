import { FeatureFlagsRulesProcessor } from 'app/config/feature-flags/FeatureFlagsRulesProcessor';
import type { Action } from 'redux';
import { aSubscription } from 'testing/aSubscription';
import { LoginActionCreators, SignupActionCreators } from './accountActionCreators';
import { accountRootReducer, initialState } from './accountReducer';
import { SubscriptionActionCreators } from './SubscriptionActionCreators';

const { generic, corporate } = SubscriptionActionCreators;
const plan = aSubscription();
const stateAfter = (actions: Action[]) =>
  actions.reduce((state, action) => accountRootReducer(state, action), initialState);

test.each<[string, Action[], object]>([
  [
    'a new try clears the taken e-mail but keeps the last error',
    [
      LoginActionCreators.failure('boom', 'api/unknown'),
      SignupActionCreators.alreadyExists(),
      LoginActionCreators.request(),
    ],
    { session: { isLoading: true, emailAlreadyExists: false, error: 'boom', errorCode: 'api/unknown' } },
  ],
  ['an added plan joins the empty list', [corporate.add.success(plan)], { corporateSubscriptions: { data: [plan] } }],
  [
    'an activated plan that is not in the list is not added to it',
    [corporate.activate.success(plan)],
    { corporateSubscriptions: { data: [] } },
  ],
  [
    'a failed cancellation drops the fetched plan',
    [corporate.get.success(plan), generic.cancel.request(), generic.cancel.failure('boom')],
    { activateSubscription: undefined, subscriptions: { isCancelling: false, error: 'boom' } },
  ],
])('%s', (_case, actions, expected) => {
  expect(stateAfter(actions)).toMatchObject(expected);
});

test('the flags are decided again half a second after new plans', () => {
  jest.useFakeTimers();
  const decideFlags = jest.spyOn(FeatureFlagsRulesProcessor, 'process');
  stateAfter([generic.list.success([plan], [])]);
  jest.advanceTimersByTime(499);
  expect(decideFlags).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(decideFlags).toHaveBeenCalledTimes(1);
});
