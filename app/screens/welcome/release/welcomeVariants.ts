import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';

const welcomeFlowABKeys = {
  key: 'ab_test_welcome_flow',
  variants: { control: 'old_startup', A: 'new_startup' },
} as const;

const welcomeReasonsABKeys = {
  key: 'ab_test_welcome_reasons',
  variants: { control: 'choose_reasons', A: 'skip_reasons' },
} as const;

const { WelcomeFlowTestAB, WelcomeFlowReasonsTestAB } = RemoteConfigKeys;

export const getIsWelcomeNavigation = () => getRemoteConfigValue(WelcomeFlowTestAB) === welcomeFlowABKeys.variants.A;

export const getIsWelcomeNavigationAsync = async () =>
  (await getRemoteConfigValueAsync(WelcomeFlowTestAB)) === welcomeFlowABKeys.variants.A;

export const getIsSkipFlowReasons = () =>
  getRemoteConfigValue(WelcomeFlowReasonsTestAB) === welcomeReasonsABKeys.variants.A;

export const getIsSkipFlowReasonsAsync = async () =>
  (await getRemoteConfigValueAsync(WelcomeFlowReasonsTestAB)) === welcomeReasonsABKeys.variants.A;

export const getIsShowFlowReasonsAsync = async () =>
  (await getRemoteConfigValueAsync(WelcomeFlowReasonsTestAB)) === welcomeReasonsABKeys.variants.control;
