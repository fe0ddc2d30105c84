import { act, render, renderHook, screen } from '@testing-library/react-native';
import { device } from 'app/platform/device';
import { ThemeProvider } from 'mobile-ui/theme/ThemeProvider';
import { ResponsiveDeviceTypes, ResponsiveScreen } from 'mobile-ui/types';
import { Dimensions, View } from 'react-native';
import { MediaQuery } from './MediaQuery';
import { useMediaContext } from './useMediaContext';

function setScreen(width: number, height: number) {
  const size = { width, height, scale: 2, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
}

test.each([
  [374.5, 'small'],
  [375, 'medium'],
  [414, 'large'],
])('a screen of %d points at two pixels each is %s, also when it is turned', (width, screenSize) => {
  setScreen(width, 800);
  const { result } = renderHook(useMediaContext, { wrapper: ThemeProvider });
  expect(result.current).toEqual({ screenSize, orientation: 'portrait' });

  act(() => setScreen(800, width));
  expect(result.current).toEqual({ screenSize, orientation: 'landscape' });
});

test.each([
  ['no condition', 'Handset', {}, true],
  ['its size among others', 'Handset', { screenSizes: ResponsiveScreen.Medium | ResponsiveScreen.Large }, true],
  ['another size', 'Handset', { screenSizes: ResponsiveScreen.Large }, false],
  ['another device', 'Handset', { deviceTypes: ResponsiveDeviceTypes.Tablet }, false],
  ['no notch wanted', 'Handset', { hasNotch: false }, false],
  ['an unknown device', 'unknown', {}, false],
] as const)('on a medium screen with a notch: %s', (_case, type, props, isDrawn) => {
  setScreen(375, 800);
  Object.assign(device, { type, hasNotch: true });
  render(
    <MediaQuery {...props}>
      <View testID="child" />
    </MediaQuery>,
    { wrapper: ThemeProvider },
  );
  expect(screen.queryByTestId('child') !== null).toBe(isDrawn);
});
