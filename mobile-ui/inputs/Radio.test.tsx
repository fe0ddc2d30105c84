import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Radio } from './Radio';

beforeEach(() => jest.useFakeTimers());

test.each([
  [false, [[2]]],
  [true, []],
])('a group with disableAll %s marks its choice and reports %j', (disableAll, calls) => {
  const onValueChange = jest.fn();
  render(
    <Radio.Group selected={1} disableAll={disableAll} onValueChange={onValueChange}>
      <Radio.Button value={1} label="Manhã" />
      <View>
        <Radio.Button value={2} label="Noite" />
      </View>
    </Radio.Group>,
  );
  fireEvent.press(screen.getByRole('radio', { name: 'Noite' }));

  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Manhã');
  expect(onValueChange.mock.calls).toEqual(calls);
});
