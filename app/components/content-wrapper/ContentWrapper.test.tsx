import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ContentWrapper } from './ContentWrapper';
import type { IContentWrapperProps } from './IContentWrapperProps';

const onMount = jest.fn();

function Content() {
  useEffect(() => void onMount(), []);
  return <Text>state: content</Text>;
}

const wrapper = (props: IContentWrapperProps) => (
  <ContentWrapper
    renderTopComponent={<Text>bar</Text>}
    loadingComponent={<Text>state: loading</Text>}
    childrenReplacementComponent={<Text>state: replacement</Text>}
    messageTitle="state: error"
    emptyTitle="state: empty"
    {...props}
  >
    <Content />
  </ContentWrapper>
);

beforeEach(() => onMount.mockClear());

test.each<[IContentWrapperProps, string]>([
  [{ forceChildrenReplacement: true, isLoading: true, error: true }, 'replacement'],
  [{ forceChildrenReplacement: true, childrenReplacementComponent: undefined }, 'content'],
  [{ isLoading: true, error: true }, 'loading'],
  [{ error: 'no-survey', isEmptyState: true }, 'error'],
  [{ error: null, isEmptyState: true }, 'empty'],
  [{ useSafeArea: false }, 'content'],
])('%j shows the %s under the bar', (props, state) => {
  render(wrapper(props));
  expect(screen.getByText(/^state/)).toHaveTextContent(`state: ${state}`);
  expect(screen.getByText('bar')).toBeOnTheScreen();
});

test('the panels offer the retry that fits them, and no button without one', () => {
  const retry = jest.fn();
  const emptyRetry = jest.fn();
  render(wrapper({ error: true, retry, emptyRetry }));
  fireEvent.press(screen.getByRole('button', { name: 'Tentar de novo' }));
  screen.rerender(wrapper({ isEmptyState: true, retry, emptyRetry }));
  fireEvent.press(screen.getByRole('button', { name: 'Atualizar' }));
  screen.rerender(wrapper({ isEmptyState: true, retry }));
  fireEvent.press(screen.getByRole('button', { name: 'Atualizar' }));
  expect([retry.mock.calls.length, emptyRetry.mock.calls.length]).toEqual([2, 1]);

  screen.rerender(wrapper({ error: true, emptyRetry }));
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [0, 24],
  [48, 56],
])('with a bottom inset of %d the button stands %d above the edge', (inset, bottom) => {
  const insets = { top: 0, right: 0, bottom: inset, left: 0 };
  render(<SafeAreaInsetsContext value={insets}>{wrapper({ error: true, retry: jest.fn() })}</SafeAreaInsetsContext>);
  expect(screen.getByTestId('StatePanel.Retry')).toHaveStyle({ bottom });
});

test('the overlay keeps the content mounted', () => {
  render(wrapper({}));
  screen.rerender(wrapper({ isOverlayLoading: true }));
  expect(screen.getByTestId('LoadingOverlay')).toBeOnTheScreen();
  expect(onMount).toHaveBeenCalledTimes(1);
});

test('the content is built anew for each value that statusBar.hidden takes', () => {
  render(wrapper({ statusBar: { hidden: false } }));
  expect(onMount).toHaveBeenCalledTimes(2);
  screen.rerender(wrapper({ statusBar: { hidden: true } }));
  screen.rerender(wrapper({ statusBar: { hidden: true } }));
  screen.rerender(wrapper({ statusBar: {} }));
  expect(onMount).toHaveBeenCalledTimes(3);
});
