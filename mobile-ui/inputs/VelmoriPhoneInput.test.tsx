import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type PhoneInputProps, VelmoriPhoneInput } from './VelmoriPhoneInput';

beforeEach(() => jest.useFakeTimers());

function Phone({ value, ...props }: PhoneInputProps) {
  const [phone, setPhone] = useState(value);
  return <VelmoriPhoneInput {...props} label="Celular" value={phone} onChangeText={setPhone} />;
}

test.each([
  ['+55 11 98765-4321', '(11) 98765-4321'],
  ['5534567890', '(55) 3456-7890'],
  ['+351 912', '(35) 1912'],
])('in Brazil "%s" becomes "%s"', (typed, expected) => {
  render(<Phone />);
  fireEvent.changeText(screen.getByLabelText('Celular'), typed);
  expect(screen.getByLabelText('Celular')).toHaveDisplayValue(expected);
});

const strict = { showIncompleteErrorMessages: true, externalValidation: () => 'Erro: recusado' };

test.each<[string, PhoneInputProps, boolean, string | undefined]>([
  ['empty', { showIncompleteErrorMessages: true }, true, undefined],
  ['incomplete, without showing the error yet', { value: '119' }, false, undefined],
  ['incomplete and refused, and shows the first error', { ...strict, value: '119' }, false, 'Erro: incompleto'],
  ['complete but refused', { ...strict, value: '11987654321' }, false, 'Erro: recusado'],
  ["complete, with the caller's error", { value: '11987654321', error: 'Erro: em uso' }, true, 'Erro: em uso'],
])('a number that is %s', (_case, props, isValid, error) => {
  const onValidity = jest.fn();
  render(<Phone {...props} incompleteErrorMessages="Erro: incompleto" onValidationStateChange={onValidity} />);
  expect(onValidity.mock.calls).toEqual([[isValid]]);
  expect(screen.queryByText(/^Erro/)?.props.children).toBe(error);
});

test('after a choice of another country the number is written and checked by the rules of that country', () => {
  const [onCountry, onValidity] = [jest.fn(), jest.fn()];
  render(
    <Phone value="923123456" initialCountry="XX" onChangeCountry={onCountry} onValidationStateChange={onValidity} />,
  );
  fireEvent.press(screen.getByLabelText('País: Brasil'));
  fireEvent.press(screen.getByRole('radio', { name: 'Angola' }));

  expect(onCountry.mock.calls.map(([country]) => country.phone.idd)).toEqual(['+55', '+244']);
  expect(screen.getByDisplayValue('923 123 456', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(onValidity.mock.calls).toEqual([[false], [true]]);
});
