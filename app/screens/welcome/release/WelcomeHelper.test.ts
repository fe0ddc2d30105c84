import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { storage } from 'app/platform/storage';
import { createAccountStore } from 'testing/createAccountStore';
import { WelcomeHelper } from './WelcomeHelper';

test.each([
  ['choose_reasons', true],
  ['skip_reasons', false],
  ['something_else', false],
])('with the variant "%s", showing the reasons is %s', async (variant, expected) => {
  fakeRemoteValues({ WELCOME_FLOW_REASONS_TEST_AB: variant });
  expect(await WelcomeHelper.isShowFlowReasonsAsync()).toBe(expected);
});

test('the welcome flow shows only on a first run, and never after a first run with "old_startup"', async () => {
  await createAccountStore();
  expect(await WelcomeHelper.isWelcomeNavigationAsync()).toBe(false);
  await WelcomeHelper.init();
  expect(await WelcomeHelper.isNavigateToWelcomeRouteAsync()).toBe(true);

  fakeRemoteValues({ WELCOME_FLOW_TEST_AB: 'old_startup' });
  expect(await WelcomeHelper.isWelcomeNavigationAsync()).toBe(false);
  fakeRemoteValues({ WELCOME_FLOW_TEST_AB: 'new_startup' });
  expect(await WelcomeHelper.isWelcomeNavigationAsync()).toBe(false);
  expect(await storage.get('ReleasedWelcomeFlow')).toBe('true');
});
