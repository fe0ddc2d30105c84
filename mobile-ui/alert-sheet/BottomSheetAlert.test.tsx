import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Modal, Text } from 'react-native';
import { BottomSheetAlert } from './BottomSheetAlert';
import type { BottomSheetAlertProps, IBottomSheetAlertRef } from './BottomSheetAlertProps';

const onDismiss = jest.fn();
const onConfirm = jest.fn();
const ref = createRef<IBottomSheetAlertRef>();

const alert = (props?: BottomSheetAlertProps) => (
  <BottomSheetAlert
    visible
    title="Cancelar sessão?"
    primaryButton={{ title: 'Confirmar', onPress: onConfirm }}
    secondaryButton={{ title: 'Saber mais', preventDismiss: true }}
    onDismiss={onDismiss}
    ref={ref}
    {...props}
  />
);
const settle = () => act(async () => jest.advanceTimersByTime(1000));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a button', () => press('Confirmar')],
  ['the close button', () => press('Fechar')],
  ['the back key', pressBackKey],
  ['`visible` turned off', () => screen.rerender(alert({ visible: false }))],
  ['its `ref`', () => act(() => ref.current?.close())],
])('closed by %s, the alert reports it once, after it has left the screen', async (_case, close) => {
  render(alert());
  close();
  expect(onDismiss).not.toHaveBeenCalled();
  await settle();
  expect(screen.queryByText('Cancelar sessão?')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test.each([
  ['a button with `preventDismiss`', {}, () => press('Saber mais')],
  ['a tap on the backdrop', {}, () => fireEvent.press(screen.getByTestId('sheet-backdrop', { hidden: true }))],
  ['the back key when gestures are off', { enableGesture: false }, pressBackKey],
])('the alert stays open after %s', async (_case, props, tryToClose) => {
  render(alert(props));
  tryToClose();
  await settle();
  expect(screen.getByText('Cancelar sessão?')).toBeOnTheScreen();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a button that is pressed again by keyboard while the sheet closes acts only once', () => {
  render(alert());
  const pressByKey = () => act(() => screen.getByTestId('BottomSheetAlert-primary').props.onClick({ nativeEvent: {} }));
  pressByKey();
  pressByKey();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('an alert that is replaced while open does not report a dismissal', async () => {
  render(alert()).unmount();
  await settle();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('an icon replaces `leftHeaderComponent`, and an alert without gestures has no close button', () => {
  render(alert({ icon: () => <Text>icon</Text>, leftHeaderComponent: <Text>left</Text>, enableGesture: false }));
  expect(screen.getByText('icon')).toBeOnTheScreen();
  expect(screen.queryByText('left')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
});

test('a primary button that leaves the sheet open is busy until its work has ended', async () => {
  const onPress = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  render(alert({ primaryButton: { title: 'Confirmar', onPress, preventDismiss: true } }));

  press('Confirmar');
  await settle();
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeBusy();
  await settle();
  await settle();
  expect(screen.getByRole('button', { name: 'Confirmar' })).not.toBeBusy();
});
