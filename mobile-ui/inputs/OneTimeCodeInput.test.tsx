import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { TextInput } from 'react-native';
import { type OneTimeCodeFieldsRefs, OneTimeCodeInput, type OneTimeCodeInputProps } from './OneTimeCodeInput';

const focus = jest.spyOn(TextInput.prototype, 'focus');
const BACKSPACE = Symbol('backspace');

beforeEach(() => {
  jest.useFakeTimers();
  focus.mockClear();
});

function Code({ value = '', ...props }: Partial<OneTimeCodeInputProps>) {
  const [code, setCode] = useState(value);
  return <OneTimeCodeInput {...props} value={code} onChange={setCode} />;
}

const focusedBox = () => focus.mock.contexts.at(-1)?.props.accessibilityLabel;

test.each([
  ['a pasted code fills all boxes', '', 1, '123-45 6', '123456', 6],
  ['a digit beyond the end leaves no gap', '12', 5, '9', '129', 6],
  ['a second digit spills into the next box', '12345', 2, '29', '129', 4],
  ['a letter moves the focus back', '12', 3, 'x', '12', 2],
  ['backspace drops this digit and those after it', '123456', 3, BACKSPACE, '12', 2],
  ['backspace in an empty box only moves the focus back', '12', 3, BACKSPACE, '12', 2],
  ['backspace in the first box keeps the focus there', '1', 1, BACKSPACE, '', 1],
] as const)('%s', (_case, value, number, input, expected, nextNumber) => {
  render(<Code value={value} />);
  const box = screen.getByLabelText(`Código de ativação ${number}`);
  if (input === BACKSPACE) fireEvent(box, 'keyPress', { nativeEvent: { key: 'Backspace' } });
  else fireEvent.changeText(box, input);

  expect(screen.getByLabelText('Código de ativação completo')).toHaveDisplayValue(expected);
  expect(focusedBox()).toBe(`Código de ativação ${nextNumber}`);
});

test('a value is cut to six characters and joined by the separator', () => {
  const onChange = jest.fn();
  render(<OneTimeCodeInput value="12-34567" concatSeparators="dash" onChange={onChange} />);
  expect(onChange.mock.calls).toEqual([['1-2-3-4-5-6']]);
});

test('a complete code is reported once, also when the screen draws again', () => {
  const validate = jest.fn();
  render(<Code value="12345" onCompletelyFilled={(code) => validate(code)} />);
  fireEvent.changeText(screen.getByLabelText('Código de ativação 6'), '6');
  screen.rerender(<Code error="Não confere" message="Ajuda" onCompletelyFilled={(code) => validate(code)} />);

  expect(validate.mock.calls).toEqual([['123456']]);
  expect(screen.getByText(/Não confere|Ajuda/)).toHaveTextContent('Não confere');
});

test('the caller can focus a box', () => {
  const boxes = createRef<OneTimeCodeFieldsRefs>();
  render(<Code refs={boxes} />);
  boxes.current?.[3]?.focus();
  expect(focusedBox()).toBe('Código de ativação 4');
});
