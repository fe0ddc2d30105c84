import { systemAlert } from './systemAlert';

test('alerts wait their turn, and a double press answers only one', () => {
  const button = { text: 'Sair', onPress: jest.fn() };
  systemAlert.show('Primeiro', undefined, [button]);
  systemAlert.show('Segundo');

  systemAlert.answer(button);
  systemAlert.answer(button);

  expect(button.onPress).toHaveBeenCalledTimes(1);
  expect(systemAlert.current()?.title).toBe('Segundo');
});
