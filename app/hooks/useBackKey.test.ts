import { renderHook } from '@testing-library/react-native';
import { fakePhone } from 'testing/fakePhone';
import { useBackKey } from './useBackKey';

test('a screen that redraws does not get ahead of the sheet above it', () => {
  const asked: string[] = [];
  const screen = renderHook(() => useBackKey(() => asked.push('screen') > 0));
  const sheet = renderHook(() => useBackKey(() => asked.push('sheet') > 0));

  screen.rerender(undefined);
  fakePhone.pressBackKey();
  sheet.unmount();
  fakePhone.pressBackKey();

  expect(asked).toEqual(['sheet', 'screen']);
});
