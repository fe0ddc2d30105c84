import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from 'testing/renderWithApp';
import { ControlsPanel } from './ControlsPanel';
import { useStorybookControls } from './useStorybookControls';

beforeEach(() => jest.useFakeTimers());

function Sample() {
  const controls = { height: { type: 'number', title: 'Height', initialValue: 120, minValue: 0 } } as const;
  const [, renderStorybookControls, propsText] = useStorybookControls(controls, () => '');
  return (
    <>
      <Text>{propsText}</Text>
      {renderStorybookControls()}
    </>
  );
}

test.each([
  ['-5', 'height={-5}', 'These field should be from 0 to Infinity'],
  ['', 'height={0}', 'From 0 to Infinity'],
  ['12a', 'height={120}', 'From 0 to Infinity'],
])('a number field with "%s" hands on %s', async (typed, propsText, caption) => {
  await renderWithApp(<Sample />);
  fireEvent.press(screen.getByLabelText('Controls'));
  fireEvent.changeText(screen.getByLabelText('Height'), typed);

  expect(screen.getByText(propsText)).toBeTruthy();
  expect(screen.getByText(caption)).toBeTruthy();
});

test('`onLeaveSecondPage` is called only once the panel has slid back to the controls', async () => {
  const onLeave = jest.fn();
  await renderWithApp(
    <ControlsPanel secondPage={<Text>More</Text>} onLeaveSecondPage={onLeave} onCopy={jest.fn()}>
      <Text>Rows</Text>
    </ControlsPanel>,
  );
  fireEvent.press(screen.getByLabelText('Back to the controls'));
  expect(onLeave).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onLeave).toHaveBeenCalledTimes(1);
});
