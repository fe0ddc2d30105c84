import { Appearance } from 'react-native';
import { withOpacity } from './Color';
import { hexToRGBA } from './hexToRGBA';

test.each([
  [hexToRGBA('#7655E9'), 'rgba(118, 85, 233, 1)'],
  [hexToRGBA('#fa0', 0), 'rgba(255, 170, 0, 0)'],
  [withOpacity(0.2, 'Majorelle', 100), 'rgba(231, 221, 253, 0.2)'],
  [withOpacity(0.5, 'Grays', 0), 'rgba(255, 255, 255, 0.5)'],
  [withOpacity(0.5, 'Primary'), 'rgba(118, 85, 233, 0.5)'],
])('%s is %s', (actual, expected) => {
  expect(actual).toBe(expected);
});

test('the current theme follows the system', () => {
  jest.isolateModules(() => {
    jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
    const listen = jest.spyOn(Appearance, 'addChangeListener');
    const colors: typeof import('./Color') = require('./Color');
    expect(colors.Color.Secondary).toBe(colors.DarkThemeColors.Secondary);

    listen.mock.lastCall?.[0]({ colorScheme: 'unspecified' });
    expect(colors.Color.Secondary).toBe(colors.LightThemeColors.Secondary);
  });
});
