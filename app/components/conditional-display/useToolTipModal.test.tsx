import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from 'testing/renderWithApp';
import { useToolTipModal } from './useToolTipModal';

function Tip({ condition, displayOnce }: { condition: boolean; displayOnce: boolean }) {
  useToolTipModal({ key: 'tip', condition, displayOnce, modalData: { title: 'Dica', primaryButtonText: 'Entendi' } });
  return null;
}

beforeAll(() => jest.useFakeTimers());

test.each([
  ['primary', true, false],
  ['close', true, false],
  ['overlay', true, false],
  ['primary', false, true],
])('a tip that is closed by "%s", with displayOnce %s, comes back: %s', async (way, displayOnce, comesBack) => {
  await renderWithApp(<Tip condition displayOnce={displayOnce} />);
  fireEvent.press(screen.getByTestId(`ActionAlert-${way}`, { includeHiddenElements: true }));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  screen.rerender(<Tip condition={false} displayOnce={displayOnce} />);
  screen.rerender(<Tip condition displayOnce={displayOnce} />);

  expect(screen.queryByText('Dica') !== null).toBe(comesBack);
});
