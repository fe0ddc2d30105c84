/*
 * Runs the toasts' store together with the views that draw it, on fake timers. The cases cover how
 * long a toast stays, how it is dismissed, what is held back, and where it stands with or without
 * an open sheet. The store lives at module level, outside the rendered tree, so a toast can be
 * presented before anything is rendered.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { CorvelDSProvider } from 'mobile-ui/corvel/CorvelDSProvider';
import { ModalWrapper } from 'mobile-ui/portal/ModalWrapper';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { settle } from 'testing/settle';
import { toastCeiling } from './toastCeiling';
import { type IToastOptions, toasts } from './toasts';

/**
 * The fake clock must be in place first, since `shownAt` and the timer both read the time. The
 * providers are nested so that a second one would betray itself by drawing the toast twice.
 */
async function present(options: IToastOptions) {
  jest.useFakeTimers();
  toasts.present({ title: 'Salvo', ...options });
  render(
    <CorvelDSProvider>
      <CorvelDSProvider />
    </CorvelDSProvider>,
  );
  await settle(0);
}

test.each([
  [undefined, 4900, true],
  [undefined, 5000, false],
  [1000, 1000, false],
  ['permanent', 60_000, true],
] as const)('with the duration %s, after %d ms', async (duration, elapsed, isShown) => {
  await present({ duration });
  await settle(elapsed);
  // When its time is up a toast only starts to leave, and its text is still there while it fades.
  // The extra 500 ms let the fade end.
  await settle(isShown ? 0 : 500);
  expect(screen.queryAllByText('Salvo')).toHaveLength(isShown ? 1 : 0);
});

test('a press runs the action, the close glyph closes the toast, and `onDismiss` is called once', async () => {
  const action = jest.fn();
  const onDismiss = jest.fn();
  await present({ dismissible: true, action, onDismiss });

  fireEvent.press(screen.getByText('Salvo'));
  fireEvent.press(screen.getByLabelText('Fechar aviso'));
  // The toast is leaving already, so `dismiss` returns early and `onDismiss` is not called again.
  // The 6000 ms that follow outlast the toast's own duration too.
  act(toasts.dismissAll);
  await settle(6000);

  expect(screen.queryByText('Salvo')).toBeNull();
  expect(action).toHaveBeenCalledTimes(1);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a toast with `belongsTo: "person"` comes while others are held back, and stays when a feature clears them', async () => {
  await present({ title: 'Salvo' });
  act(() => toasts.holdBack(true));
  act(() => void toasts.present({ title: 'Não deu certo' }));
  const title = 'Seu atendimento foi interrompido';
  act(() => void toasts.present({ title, belongsTo: 'person', duration: 'permanent' }));
  await settle(0);
  const titles = () => screen.getAllByTestId('toast').map((toast) => within(toast).getByText(/\w/).props.children);
  expect(titles()).toEqual([title]);
  // The minute does not use up the waiting toast's time, because its clock starts when it is first
  // drawn.
  await settle(60_000);
  act(() => toasts.holdBack(false));
  await settle(0);
  // The first toast had been drawn before the hold, so its time is over and it may still be fading
  // here. Hence `toContain` and not an exact list.
  expect(titles()).toContain('Não deu certo');
  act(toasts.dismissAll);
  await settle(1000);
  expect(titles()).toEqual([title]);
});

/**
 * Gives `render` and `rerender` the same tree, so that the sheet's state is the one thing that
 * changes.
 */
const appWith = (sheet: { isOpen: boolean }) => (
  <CorvelDSProvider>
    <ModalWrapper>
      <Sheet visible={sheet.isOpen} label="Horários" />
    </ModalWrapper>
  </CorvelDSProvider>
);

test("a sheet that opens under a toast does not restart the toast's time", async () => {
  const onDismiss = jest.fn();
  jest.useFakeTimers();
  toasts.present({ title: 'Salvo', onDismiss });
  render(appWith({ isOpen: false }));
  await settle(0);

  await settle(4000);
  screen.rerender(appWith({ isOpen: true }));
  // 4000 + 900 is 100 ms short of the 5000 that a toast stays by default. Had the sheet restarted
  // the clock, the last 100 ms would bring it to 1000 and no dismissal.
  await settle(900);
  expect(onDismiss).not.toHaveBeenCalled();
  await settle(100);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test("a toast stands below the screen's bar, or above the heading and close button of an open sheet", async () => {
  jest.useFakeTimers();
  const removeBar = toastCeiling.addBar('bar', 72);
  toasts.present({ title: 'Salvo' });
  render(appWith({ isOpen: false }));
  await settle(0);
  expect(screen.getByTestId('toasts')).toHaveStyle({ top: 88 });
  screen.rerender(appWith({ isOpen: true }));
  await settle(0);
  expect(screen.getByTestId('toasts')).toHaveStyle({ top: 16 });
  // The ceiling outlives the rendered tree, so a bar left in it would push down the toasts of
  // later tests.
  act(removeBar);
});
