import { fireEvent, render, screen } from '@testing-library/react-native';
import { VelmoriCheckbox } from './VelmoriCheckbox';

test.each([
  ['flips by itself', {}, true, [[true]]],
  ['keeps showing `forceCheck`', { forceCheck: false }, false, [[true]]],
  ['ignores presses while disabled', { checked: true, disabled: true }, true, []],
])('the box %s', (_case, props, checked, calls) => {
  const onPress = jest.fn();
  render(<VelmoriCheckbox {...props} onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox'));

  expect(screen.getByRole('checkbox', { checked })).toBeOnTheScreen();
  expect(onPress.mock.calls).toEqual(calls);
});

test('the box follows a change of `checked`', () => {
  render(<VelmoriCheckbox onPress={jest.fn()} />);
  screen.rerender(<VelmoriCheckbox checked onPress={jest.fn()} />);
  expect(screen.getByRole('checkbox')).toBeChecked();
});
