// In place of react-native-screens, for the navigators: they `require` all of it and use these three.
import { ScreenContainer as Container, screensEnabled as isEnabled, Screen as ScreenView } from 'react-native-screens';

export const Screen = ScreenView;
export const ScreenContainer = Container;
export const screensEnabled = isEnabled;
