import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateTimePicker } from 'app/platform/DateTimePicker';
import { type OsName, switchOs } from 'app/platform/os';
import { TestIDS } from './date-picker/TestIDS';
import { VelmoriDatePicker } from './VelmoriDatePicker';

const MORNING = new Date(2030, 2, 4, 9, 5);
const EVENING = new Date(2030, 2, 4, 20, 30);

beforeEach(() => jest.useFakeTimers());

function openPicker(os: OsName) {
  switchOs(os);
  const calls = { onChange: jest.fn(), donePress: jest.fn(), cancelPress: jest.fn(), onOverlayPress: jest.fn() };
  render(<VelmoriDatePicker mode="time" value={MORNING} {...calls} />);
  press(TestIDS.Input);
  return calls;
}

const find = (testID: string) => screen.getByTestId(testID, { includeHiddenElements: true });
const press = (testID: string) => fireEvent.press(find(testID));
const pick = (date: Date) => fireEvent(find(TestIDS.Picker), 'valueChange', {}, date);

test.each([
  [{}, '04/03/2030'],
  [{ mode: 'time' }, '09:05'],
  [{ mode: 'datetime' }, '04/03/2030 09:05'],
  [{ formatter: 'D [de] MMMM' }, '4 de março'],
] as const)('%j shows "%s"', (props, text) => {
  render(<VelmoriDatePicker {...props} label="Quando" value={MORNING} />);
  expect(screen.getByRole('button', { name: `Quando: ${text}` })).toBeOnTheScreen();
});

describe('on Android', () => {
  test.each([
    ['datetime', 'date'],
    ['countdown', 'time'],
  ] as const)('the mode %s, which has no dialog of its own, opens the %s dialog', (mode, dialog) => {
    switchOs('android');
    render(<VelmoriDatePicker mode={mode} value={MORNING} />);
    press(TestIDS.Input);
    expect(screen.UNSAFE_getByType(DateTimePicker).props.mode).toBe(dialog);
  });

  test('a choice is confirmed at once', () => {
    const { onChange, donePress } = openPicker('android');
    pick(EVENING);
    expect(onChange.mock.calls).toEqual([[{ type: 'set' }, EVENING]]);
    expect(donePress.mock.calls).toEqual([[EVENING]]);
    expect(screen.queryByTestId(TestIDS.Picker)).toBeNull();
  });

  test('dismissing the dialog only closes it', () => {
    const { onChange, donePress } = openPicker('android');
    fireEvent(find(TestIDS.Picker), 'dismiss');
    expect([...onChange.mock.calls, ...donePress.mock.calls]).toEqual([]);
    expect(screen.queryByTestId(TestIDS.Picker)).toBeNull();
  });
});

describe('on iOS', () => {
  test('confirming gives the time on the spinner, never the pick of an earlier opening', () => {
    const { donePress } = openPicker('ios');
    pick(EVENING);
    press(TestIDS.DoneBtn);
    press(TestIDS.Input);
    press(TestIDS.DoneBtn);
    expect(donePress.mock.calls).toEqual([[EVENING], [MORNING]]);
  });

  test.each([
    ['cancelPress', TestIDS.CancelBtn],
    ['onOverlayPress', TestIDS.ModalOverlay],
  ] as const)('leaving by %s hands back the value at opening', (callback, testID) => {
    const calls = openPicker('ios');
    pick(EVENING);
    screen.rerender(<VelmoriDatePicker mode="time" value={EVENING} {...calls} />);
    press(testID);

    expect(calls.onChange.mock.calls).toEqual([
      [{ type: 'set' }, EVENING],
      [undefined, MORNING],
    ]);
    expect(calls[callback]).toHaveBeenCalledTimes(1);
    expect(calls.donePress).not.toHaveBeenCalled();
  });
});
