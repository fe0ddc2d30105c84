import { render, screen, userEvent } from '@testing-library/react-native';
import { chooseTagColors } from './chooseTagColors';
import { VelmoriTag } from './VelmoriTag';

test.each([
  ['light', true, true, { backgroundColor: '#ffffff', borderColor: '#6732D1', borderWidth: 2 }],
  ['light', true, false, { backgroundColor: '#6732D1', color: '#ffffff', borderWidth: 0 }],
  ['warning', true, false, { backgroundColor: '#FDE0FA' }],
  ['warning', true, true, { backgroundColor: '#FFF6DD' }],
  [undefined, false, false, { backgroundColor: '#F7F9FA' }],
] as const)('colours of %s, selected %s, touchable %s', (variant, selected, touchable, colors) => {
  expect(chooseTagColors(variant, selected, touchable)).toMatchObject(colors);
});

test.each([
  [{ touchable: true }, [[7, 'Manhã']]],
  [{ touchable: true, selected: true }, []],
  [{}, []],
])('a press with %j', async (props, calls) => {
  const onPress = jest.fn();
  render(<VelmoriTag text="Manhã" value={7} onPress={onPress} {...props} />);
  await userEvent.press(screen.getByText('Manhã'));
  expect(onPress.mock.calls).toEqual(calls);
});
