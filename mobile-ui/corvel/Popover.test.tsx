import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { cover } from 'app/utils/cover';
import { ModalWrapper } from 'mobile-ui/portal/ModalWrapper';
import { Dimensions, View } from 'react-native';
import { OnlyScreen } from 'testing/OnlyScreen';
import { spokenTexts } from 'testing/spokenTexts';
import { Popover } from './Popover';
import { calculatePosition } from './popover/calculatePosition';

const HINT = 'Só avalia quem teve sessão';

beforeEach(() => {
  jest.useFakeTimers();
  Dimensions.set({ window: { width: 400, height: 800, scale: 1, fontScale: 1 } });
});

test.each([
  ['bottom', 190, 100, { top: 130, left: 150 }, { top: -5, left: 45 }],
  ['bottom', 360, 100, { top: 130, left: 284 }, { top: -5, left: 81 }],
  ['top', 20, 10, { top: -40, left: 16 }, { top: 35, left: 9 }],
  ['left', 190, 790, { top: 744, left: 80 }, { top: 15, left: 95 }],
  ['right', 190, 100, { top: 90, left: 220 }, { top: 15, left: -5 }],
] as const)('%s of an anchor at %d, %d', (placement, pageX, pageY, box, arrow) => {
  const anchor = { pageX, pageY, width: 20, height: 20 };
  expect(calculatePosition(placement, anchor, { width: 100, height: 40 })).toEqual([box, arrow]);
});

function renderPopover(dismissOnBackdropPress?: boolean) {
  render(
    <Popover content={HINT} placement="bottom" dismissOnBackdropPress={dismissOnBackdropPress}>
      <View />
    </Popover>,
    { wrapper: ModalWrapper },
  );
  return screen.getByLabelText('Saber mais');
}

test('the popover opens where its anchor is now, though scrolling brought no new layout', () => {
  let pageY = 1200;
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation((report) => (report as (...measure: number[]) => void)(0, 0, 20, 20, 190, pageY));
  const anchor = renderPopover();
  const box = screen.getByTestId('popover-box', { includeHiddenElements: true });
  fireEvent(anchor, 'layout');
  act(box.props.onLayout);

  pageY = 300;
  fireEvent.press(anchor);

  expect(screen.getByTestId('popover-box')).toHaveStyle({ top: 330 });
  expect(spokenTexts()).toEqual([HINT]);
});

test.each([
  [true, false],
  [false, true],
])('with dismissOnBackdropPress %s', (dismissOnBackdropPress, staysOpen) => {
  const anchor = renderPopover(dismissOnBackdropPress);
  expect(screen.queryByText(HINT)).toBeNull();

  fireEvent.press(anchor);
  expect(screen.getByText(HINT)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('popover-backdrop'));

  expect(screen.queryByText(HINT) !== null).toBe(staysOpen);
});

function ScreenWithHint() {
  return (
    <Popover content={HINT} placement="bottom">
      <View />
    </Popover>
  );
}

test('the popover is hidden while something covers its screen, such as a call', () => {
  render(<OnlyScreen component={ScreenWithHint} />, { wrapper: ModalWrapper });
  fireEvent.press(screen.getByLabelText('Saber mais'));

  let endCall = () => {};
  act(() => {
    endCall = cover.raise();
  });
  expect(screen.queryByText(HINT)).toBeNull();
  act(endCall);
  expect(screen.getByText(HINT)).toBeOnTheScreen();
});
