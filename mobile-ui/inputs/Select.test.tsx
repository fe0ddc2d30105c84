import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchOs } from 'app/platform/os';
import { Select } from './Select';

const SAO_PAULO = { value: 'sp', label: 'São Paulo', inputLabel: 'SP' };
const BAHIA = { value: 'ba', label: 'Bahia' };

beforeEach(() => jest.useFakeTimers());

test.each([
  ['another option', 'sp', 'Bahia', [[BAHIA]]],
  ['the same option', 'sp', 'São Paulo', []],
  ['the placeholder', 'sp', 'Escolha', [[undefined]]],
  ['the placeholder with no value', null, 'Escolha', []],
])('picking %s', (_case, value, name, calls) => {
  const [onChangeValue, onClose] = [jest.fn(), jest.fn()];
  render(<Select placeholder="Escolha" options={[SAO_PAULO, BAHIA]} {...{ value, onChangeValue, onClose }} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('radio', { name }));

  expect(onChangeValue.mock.calls).toEqual(calls);
  expect(onClose.mock.calls).toEqual([[false]]);
});

test('when the options arrive after the value, the field shows the text of the chosen one', () => {
  const props = { label: 'Estado', value: 'sp', onChangeValue: jest.fn() };
  render(<Select {...props} />);
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(<Select {...props} options={[SAO_PAULO]} />);
  expect(screen.getByText('SP')).toBeOnTheScreen();

  screen.rerender(
    <Select {...props}>
      {null}
      <Select.Option value="sp">Capital</Select.Option>
    </Select>,
  );
  expect(screen.getByRole('button', { name: 'Estado: Capital' })).toBeOnTheScreen();
});

test('on iOS the done button closes the list', () => {
  switchOs('ios');
  const [onDonePress, onClose] = [jest.fn(), jest.fn()];
  render(<Select options={[BAHIA]} doneText="Feito" onChangeValue={jest.fn()} {...{ onDonePress, onClose }} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByLabelText('Feito'));
  expect([onDonePress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});

test('the name for screen readers begins with the words on screen, in the same order', () => {
  render(<Select label="UF" value="sp" options={[SAO_PAULO]} onChangeValue={jest.fn()} />);
  expect(screen.getByRole('button', { name: 'UF: SP, São Paulo' })).toHaveTextContent(/^UFSP/);
});
