import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { dayjs } from 'app/utils/dates';
import { createRef } from 'react';
import { Text } from 'react-native';
import { settle } from 'testing/settle';
import { spokenTexts } from 'testing/spokenTexts';
import { BottomCalendar, type IBottomCalendarHandle } from './BottomCalendar';
import { Calendar } from './Calendar';
import type { DayComponentProps } from './calendarTypes';

const march = (day: number, hour = 0) => new Date(2030, 2, day, hour);
const day = (number: number) => screen.getByLabelText(new RegExp(`, ${number} de `));
const MONTH_BUTTONS = { prev: 'Mês anterior', next: 'Próximo mês' };
const turn = (type: 'prev' | 'next') => fireEvent.press(screen.getByRole('button', { name: MONTH_BUTTONS[type] }));

beforeEach(() => jest.useFakeTimers({ now: march(12, 15) }));

test('a bare calendar lets no day be pressed', () => {
  const onDayPress = jest.fn();
  render(<Calendar onDayPress={onDayPress} />);
  fireEvent.press(day(15));
  expect(onDayPress).not.toHaveBeenCalled();
});

test('months turn within the limits, keep the day of the first date, and are said by phones', () => {
  jest.clearAllMocks();
  const onMonthChange = jest.fn();
  const january = new Date(2030, 0, 31, 9);
  render(<Calendar initialDate={january} minDate={january} maxDate={march(5)} onMonthChange={onMonthChange} />);
  for (const type of ['prev', 'next', 'next', 'next', 'prev'] as const) turn(type);

  expect(screen.getByRole('heading')).toHaveTextContent('FEVEREIRO 2030');
  expect(spokenTexts()).toEqual(['fevereiro 2030', 'março 2030', 'fevereiro 2030']);
  expect(onMonthChange.mock.calls).toEqual([
    [new Date(2030, 1, 28, 9), 'forward', undefined],
    [march(31, 9), 'forward', undefined],
    [new Date(2030, 1, 28, 9), 'backward', undefined],
  ]);
});

test('days say their date, their place in a range and their state', () => {
  render(<Calendar.Picker selectedType="range" disabledDates={[march(20)]} />);
  fireEvent.press(day(13));
  fireEvent.press(day(11));

  expect(screen.getAllByRole('button', { selected: true }).map((button) => button.props.accessibilityLabel)).toEqual([
    'segunda-feira, 11 de março de 2030, início do período',
    'terça-feira, 12 de março de 2030, hoje, dentro do período',
    'quarta-feira, 13 de março de 2030, fim do período',
  ]);
  expect(day(20)).toBeDisabled();
  expect(screen.queryByLabelText(/fevereiro/)).toBeNull();
});

test("the parent's day is shown, but what a press does depends on the picker's own selection", () => {
  const onSelected = jest.fn();
  render(<Calendar.Picker selectedType="single-range" selectedDate={march(5)} onSelected={onSelected} />);
  expect(day(5)).toBeSelected();
  fireEvent.press(day(8));
  expect(onSelected).toHaveBeenCalledWith({ selected: march(8), selectedStart: null, selectedEnd: null });
});

test('a press redraws only the days that it changes', () => {
  const OwnDay = jest.fn(({ date, onPress }: DayComponentProps) => <Text onPress={onPress}>{date}</Text>);
  render(<Calendar.Picker DayComponent={OwnDay} />);
  fireEvent.press(screen.getByText('14'));
  OwnDay.mockClear();
  fireEvent.press(screen.getByText('15'));
  expect(OwnDay.mock.calls.map(([{ date }]) => date)).toEqual(['14', '15']);
});

describe('the bottom calendar', () => {
  async function open() {
    const ref = createRef<IBottomCalendarHandle>();
    const onPick = jest.fn();
    render(<BottomCalendar ref={ref} date={dayjs(march(14))} onSelectScheduleDate={onPick} />);
    async function toggle() {
      act(() => ref.current?.toggle());
      await settle(500);
    }
    await toggle();
    return { onPick, toggle };
  }

  test('reports a pick at once and closes; a second pick does not open it again', async () => {
    const { onPick } = await open();
    fireEvent.press(day(15));
    expect(onPick.mock.calls[0][0].toDate()).toEqual(march(15));

    await settle(50);
    fireEvent.press(day(16));
    await settle(100);
    await settle(500);
    expect(screen.queryByRole('heading')).toBeNull();
  });

  test('closes by its backdrop without a report, and opens again on the same month', async () => {
    const { onPick, toggle } = await open();
    turn('next');
    fireEvent.press(screen.getByTestId('sheet-backdrop'));
    await settle(500);
    expect(screen.queryByRole('heading')).toBeNull();

    await toggle();
    expect(screen.getByRole('heading')).toHaveTextContent('ABRIL 2030');
    expect(onPick).not.toHaveBeenCalled();
  });

  test('begins with the day on which it is opened', async () => {
    const { toggle } = await open();
    expect(day(12)).toBeEnabled();
    await toggle();
    jest.setSystemTime(march(13, 8));
    await toggle();
    expect(day(12)).toBeDisabled();
  });
});
