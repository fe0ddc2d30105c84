/*
 * Tests the picker together with its sheet: which country it falls back on and reports, and how a
 * search runs from opening to closing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CountryPicker } from './CountryPicker';

beforeEach(() => jest.useFakeTimers());
/**
 * Lets the sheet's opening or closing run to its end.
 */
const letSheetRest = () => act(() => jest.advanceTimersByTime(2000));

test.each([
  ['PT', 'Portugal', 'pt'],
  ['XX', 'Brasil', 'br'],
  [undefined, 'Brasil', 'br'],
])('given %s it shows and reports %s', (selected, name, flag) => {
  const onChange = jest.fn();
  render(<CountryPicker selected={selected} onChange={onChange} />);

  expect(screen.getByText(name)).toBeOnTheScreen();
  expect(screen.getByTestId('CountryPicker-flag').props.source.uri).toBe(`http://service.test/flags/w80/${flag}.png`);
  // Comparing the whole list of calls also proves that mounting reports just once.
  expect(onChange.mock.calls).toEqual([[expect.objectContaining({ name })]]);
});

test('a search finds the country, and is forgotten once the sheet has closed', () => {
  const onChange = jest.fn();
  render(<CountryPicker onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('País: Brasil'));
  letSheetRest();

  fireEvent.changeText(screen.getByLabelText('Buscar país'), 'zzzzzzzz');
  expect(screen.getByText(/Não encontramos/)).toBeOnTheScreen();
  // The misspelling is deliberate: the search must forgive a missing letter.
  fireEvent.changeText(screen.getByLabelText('Buscar país'), 'portugl');
  fireEvent.press(screen.getByRole('radio', { name: 'Portugal' }));
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ code: 'PT' }));
  letSheetRest();
  expect(screen.queryByLabelText('Buscar país')).toBeNull();

  // `selected` was not passed, so the choice of Portugal was reported but not kept: the picker
  // still shows Brazil, and its row is the checked one.
  fireEvent.press(screen.getByLabelText('País: Brasil'));
  expect(screen.getByLabelText('Buscar país')).toHaveDisplayValue('');
  expect(screen.getByRole('radio', { name: 'Brasil' })).toBeChecked();
});
