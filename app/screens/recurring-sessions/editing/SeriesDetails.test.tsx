import { render, screen } from '@testing-library/react-native';
import { SeriesDetails } from './SeriesDetails';

test.each([
  ['weekly', /^toda semana, terça-feira às 09:00$/i],
  [undefined, /^terça-feira às 09:00$/i],
])('a series with the frequency %s tells its day and hour', (frequency, text) => {
  const professional = { id: 1, slug: 'helena-martins', displayName: 'Helena Martins' };
  render(<SeriesDetails professional={professional} date="2030-03-05T12:00:00Z" frequency={frequency} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
