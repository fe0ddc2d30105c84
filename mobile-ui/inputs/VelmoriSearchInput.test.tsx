import { fireEvent, render, screen } from '@testing-library/react-native';
import { VelmoriSearchInput } from './VelmoriSearchInput';

test.each([
  ['empty, even while busy', '', true, []],
  ['with a text', 'sono', false, ['button']],
  ['with a text, while busy', 'sono', true, ['progressbar']],
])('what stands at the end of a field that is %s', (_case, value, isLoading, expected) => {
  render(<VelmoriSearchInput value={value} isLoading={isLoading} />);
  const shown = [
    screen.queryByRole('button', { name: 'Limpar busca' }) && 'button',
    screen.queryByLabelText('Carregando') && 'progressbar',
  ];
  expect(shown.filter(Boolean)).toEqual(expected);
});

test.each([
  ['', []],
  ['sono', [['sono']]],
])('the submit key on "%s"', (value, expected) => {
  const [onSubmit, onSubmitEditing] = [jest.fn(), jest.fn()];
  render(<VelmoriSearchInput placeholder="Buscar" {...{ value, onSubmit, onSubmitEditing }} />);
  fireEvent(screen.getByLabelText('Buscar'), 'submitEditing');
  expect(onSubmitEditing).toHaveBeenCalledTimes(1);
  expect(onSubmit.mock.calls).toEqual(expected);
});
