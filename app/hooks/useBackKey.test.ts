import { act, render, renderHook } from '@testing-library/react-native';
import { cover } from 'app/utils/cover';
import { createElement } from 'react';
import { fakePhone } from 'testing/fakePhone';
import { OnlyScreen } from 'testing/OnlyScreen';
import { useBackKey } from './useBackKey';

const leaveBooking = jest.fn(() => true);

function Booking() {
  useBackKey(leaveBooking);
  return null;
}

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

test('a screen beneath a call is not asked', () => {
  render(createElement(OnlyScreen, { component: Booking }));
  let endCall = () => {};
  act(() => {
    endCall = cover.raise();
  });
  fakePhone.pressBackKey();
  expect(leaveBooking).not.toHaveBeenCalled();

  act(endCall);
  fakePhone.pressBackKey();
  expect(leaveBooking).toHaveBeenCalledTimes(1);
});
