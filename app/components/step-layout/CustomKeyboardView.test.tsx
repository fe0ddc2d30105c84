import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from 'testing/renderWithApp';
import { CustomKeyboardView } from './CustomKeyboardView';

const next = { btnText: 'Seguir', onPress() {} };
const back = { secondaryBtnText: 'Voltar', onPressSecondary() {} };

test.each([
  ['both buttons', { ...next, ...back }, ['Voltar', 'Seguir']],
  ['a second label without its action', { ...next, secondaryBtnText: 'Voltar' }, ['Seguir']],
  ['a main action without its label', { ...back, onPress() {} }, []],
  ['a skip that is not allowed', { skipText: 'Depois', onPressSkip() {} }, []],
  ['a forced skip', { forceSkipEnabled: true }, ['Pular']],
  ['a page that is not visible', { ...next, visible: false }, []],
])('the buttons of %s', async (_case, props, labels) => {
  await renderWithApp(<CustomKeyboardView {...props} />);
  expect(screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(labels);
});

test('the skip link waits for a request that is under way', async () => {
  const completeItLater = jest.fn();
  await renderWithApp(<CustomKeyboardView canSkipFlow loading completeItLater={completeItLater} />);
  fireEvent.press(screen.getByText('Pular'));
  expect(completeItLater).not.toHaveBeenCalled();

  screen.rerender(<CustomKeyboardView canSkipFlow completeItLater={completeItLater} />);
  fireEvent.press(screen.getByText('Pular'));
  expect(completeItLater).toHaveBeenCalledTimes(1);
});
