import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Subtitle } from './Subtitle';

const window = Dimensions.get('window');
afterEach(() => Dimensions.set({ window }));

test.each([
  ['usual', 1, 1],
  ['larger', 1.5, 2],
])("with %s letters a session's hour is not cut off", (_case, fontScale, lines) => {
  Dimensions.set({ window: { ...window, fontScale } });
  render(<Subtitle>Dom, 27/12 às 15:00</Subtitle>);
  expect(screen.getByText(/15:00/).props.numberOfLines).toBe(lines);
});
