import { act, render, screen } from '@testing-library/react-native';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { FeatureFlagsKeys } from './FeatureFlagsKeys';
import { FeatureFlagsProvider } from './FeatureFlagsProvider';
import { FeatureToggle } from './FeatureToggle';

const { ProfileMenuItemsMyChats: CHATS, ProfileMenuItemsMyPlans: PLANS } = FeatureFlagsKeys;
const plansOn = { flags: { [PLANS]: { defaultValue: true } } };

async function mount(children: ReactNode, apiVersion = 'v1.2') {
  const onFlagChange = jest.fn();
  render(
    <FeatureFlagsProvider apiVersion={apiVersion} onFlagChange={onFlagChange}>
      {children}
    </FeatureFlagsProvider>,
  );
  await act(async () => {});
  return onFlagChange;
}

test.each([
  ['the remote set wins over the built-in one', { 'v1.2': plansOn }, 'v1.2', [true, true]],
  ['an unknown version takes "v1.0" alone', { 'v1.0': plansOn }, 'v9', [true, undefined]],
  ['without a usable version there are no flags', { v7: plansOn }, 'v1.2', [undefined, undefined]],
])('%s', async (_case, FEATURE_FLAGS, apiVersion, expected) => {
  fakeRemoteValues({ FEATURE_FLAGS });
  const [flags] = (await mount(null, apiVersion)).mock.lastCall;
  expect([flags[PLANS], flags[CHATS]]).toEqual(expected);
});

test.each([
  [{ flag: CHATS }, true],
  [{ flag: PLANS }, false],
  [{ flag: CHATS, assumingThat: false }, false],
  [{ flag: CHATS, unless: true }, false],
])('a toggle with %j shows its children: %s', async (props, isShown) => {
  await mount(
    <FeatureToggle {...props}>
      <Text>Conversas</Text>
    </FeatureToggle>,
  );
  expect(screen.queryByText('Conversas') !== null).toBe(isShown);
});
