/*
 * Checks which of two measurements the hook keeps, and that the caller's handler hears of both
 * either way.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useOnLayout } from './useOnLayout';

function Measured({ onlyOnce, onLayout }: { onlyOnce: boolean; onLayout: () => void }) {
  // Showing the width as text makes the hook's state readable from outside.
  const [{ width }, measure] = useOnLayout({ onlyOnce }, onLayout);
  return <Text onLayout={measure}>{width ?? 'unmeasured'}</Text>;
}

test.each([
  [false, '20'],
  [true, '10'],
])('with onlyOnce %s it ends at %s', (onlyOnce, expected) => {
  const onLayout = jest.fn();
  render(<Measured onlyOnce={onlyOnce} onLayout={onLayout} />);
  const text = screen.getByText('unmeasured');

  // The first event ends the unmeasured state; the second replaces it only without onlyOnce.
  for (const width of [10, 20]) fireEvent(text, 'layout', { nativeEvent: { layout: { width, height: 1 } } });

  expect(text).toHaveTextContent(expected);
  expect(onLayout).toHaveBeenCalledTimes(2);
});
