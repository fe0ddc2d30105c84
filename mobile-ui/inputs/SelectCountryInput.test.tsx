import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type ISelectCountryInputHandle, SelectCountryInput } from './SelectCountryInput';

beforeEach(() => jest.useFakeTimers());

test('reports the first and the chosen country, keeps the choice while hidden, and reports nothing on `clean`', () => {
  const onChange = jest.fn();
  const field = createRef<ISelectCountryInputHandle>();
  const props = { ref: field, placeholder: 'Escolha', initialCountry: 'BR', filterCountries: ['BR'], onChange };
  render(<SelectCountryInput {...props} />);

  act(() => field.current?.openCountrySearch());
  expect(screen.queryByRole('radio', { name: 'Brasil' })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Angola' }));

  screen.rerender(<SelectCountryInput {...props} hide />);
  expect(screen.queryByText('Angola')).toBeNull();
  screen.rerender(<SelectCountryInput {...props} />);
  expect(screen.getByText('Angola')).toBeOnTheScreen();

  act(() => field.current?.clean());
  expect(screen.getByText('Escolha')).toBeOnTheScreen();
  expect(onChange.mock.calls.map(([country]) => country.code)).toEqual(['BR', 'AO']);
});
