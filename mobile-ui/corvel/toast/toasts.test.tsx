import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CorvelDSProvider } from 'mobile-ui/corvel/CorvelDSProvider';
import { type IToastOptions, toasts } from './toasts';

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function present(options: IToastOptions) {
  jest.useFakeTimers();
  toasts.present({ title: 'Salvo', ...options });
  render(
    <CorvelDSProvider>
      <CorvelDSProvider />
    </CorvelDSProvider>,
  );
  await wait(0);
}

test.each([
  [undefined, 4900, true],
  [undefined, 5000, false],
  [1000, 1000, false],
  ['permanent', 60_000, true],
] as const)('with the duration %s, after %d ms', async (duration, elapsed, isShown) => {
  await present({ duration });
  await wait(elapsed);
  await wait(isShown ? 0 : 500);
  expect(screen.queryAllByText('Salvo')).toHaveLength(isShown ? 1 : 0);
});

test('a press acts, the close glyph closes, and the owner hears of it once', async () => {
  const action = jest.fn();
  const onDismiss = jest.fn();
  await present({ dismissible: true, action, onDismiss });

  fireEvent.press(screen.getByText('Salvo'));
  fireEvent.press(screen.getByLabelText('Fechar aviso'));
  act(toasts.dismissAll);
  await wait(6000);

  expect(screen.queryByText('Salvo')).toBeNull();
  expect(action).toHaveBeenCalledTimes(1);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
