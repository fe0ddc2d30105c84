import { render, screen } from '@testing-library/react-native';
import { StarRating } from './StarRating';

test.each([
  [0, 0],
  [3.99, 3],
  [4, 4],
  [4.1, 5],
  ['4.2', 5],
  [7, 5],
  [-1, 0],
  ['none', 0],
])('a rating of %p fills %i of five stars', (value, filled) => {
  render(<StarRating value={value} />);
  expect(screen.queryAllByTestId('star-filled')).toHaveLength(filled);
  expect(screen.queryAllByTestId('star-empty')).toHaveLength(5 - filled);
});

test('shows and speaks the number of ratings only when there are some', () => {
  render(<StarRating value={4.55} total={12} />);
  expect(screen.getByLabelText('Nota 4,6 de 5. Avaliações: 12')).toHaveTextContent('(12)', { exact: false });

  screen.rerender(<StarRating value={4} total={0} />);
  expect(screen.getByLabelText('Nota 4 de 5')).not.toHaveTextContent('0', { exact: false });
});
