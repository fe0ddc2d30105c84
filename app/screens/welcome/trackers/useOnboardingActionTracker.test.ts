import { renderHook } from '@testing-library/react-native';
import { recorded } from 'app/platform/recorder';
import { useOnboardingActionTracker } from './useOnboardingActionTracker';

const trackersOf = (flowContext?: string) => renderHook(() => useOnboardingActionTracker(flowContext)).result.current;
const sentTo = (door: string) => recorded(door).flatMap(({ call, args }) => (call === 'logEvent' ? [args[0]] : []));

test.each([
  ['personalData', ['at_welcome_onboard_profile', 'at_profile_onboard_signUp']],
  ['updateProfile', ['at_profile_onboard_uptProfile']],
  ['clickResendCodeButton', ['at_welcome_home_reSndCod', 'at_profile_home_reSndCod']],
  ['allowToSkipPhoneFlow', ['at_welcome_phone_skipBtn', 'at_profile_phone_skipBtn']],
] as const)('%s in a sign-up and in a profile completion', (member, names) => {
  trackersOf()[member]();
  trackersOf('profile')[member]();
  expect(sentTo('productAnalytics')).toEqual(names);
});

test('every event has a name that can be sent, and only the completed activation reaches the advertiser', () => {
  const profile = trackersOf('profile');
  for (const track of Object.values(profile)) track();
  expect(sentTo('productAnalytics')).toHaveLength(Object.keys(profile).length);
  expect(sentTo('advertisingEvents')).toEqual(['at_b2b_activation']);
});
