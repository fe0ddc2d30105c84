import { AccessibilityInfo } from 'react-native';

/** What a phone's screen reader was told to say since the mocks were last cleared. */
export const spokenTexts = () =>
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text);
