import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChipsButton } from './ChipsButton';

test.each([
  ['unselected', { isActive: false }, 'checkbox', { name: 'Sono', checked: false }, '#fff', 1],
  ['selected', { isActive: true }, 'checkbox', { name: 'Sono', checked: true }, '#7655E9', 1],
  ['closable', { closeStyle: true }, 'button', { name: 'Remover Sono' }, '#7655E9', 1],
  ['disabled', { disabled: true }, 'button', { name: 'Sono' }, '#fff', 0],
] as const)('%s', (_case, props, role, spoken, color, presses) => {
  const onPress = jest.fn();
  render(<ChipsButton text="Sono" onPress={onPress} {...props} />);

  fireEvent.press(screen.getByRole(role, spoken));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.getByText('Sono')).toHaveStyle({ color });
});
