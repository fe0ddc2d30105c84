import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';
import type { DirectionsMonth } from './DirectionsMonth';

/** 0 is Sunday, 1 is Monday. */
export type WeekStart = 0 | 1;

export interface ISelectedDays {
  selectedDate?: Date | null;
  startSelectedDate?: Date | null;
  endSelectedDate?: Date | null;
}

export interface IDayLimits {
  /** Any moment of the first day that can be picked. */
  minDate?: Date;
  /** Any moment of the last day that can be picked. */
  maxDate?: Date;
  disabledDates?: readonly Date[];
}

export interface IDayFlags {
  isToday: boolean;
  isDisabledParticularDate: boolean;
  isDisabledDate: boolean;
  isNotSameMonthDate: boolean;
  isSingleSelectedDate: boolean;
  isStartSelectedDate: boolean;
  isEndSelectedDate: boolean;
  isIntermediateSelectedDate: boolean;
  isSelectedDate: boolean;
}

export interface IHeaderOptions {
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  headerButtonStyle?: StyleProp<ViewStyle>;
  disableLeftHeaderButton?: boolean;
  disableRightHeaderButton?: boolean;
}

export interface IWeekStyles {
  weekContainerStyle?: StyleProp<ViewStyle>;
  weekdayContainerStyle?: StyleProp<ViewStyle>;
  weekdayStyle?: StyleProp<TextStyle>;
}

export interface IGridStyles {
  cellsStyle?: StyleProp<ViewStyle>;
  daysRowStyle?: StyleProp<ViewStyle>;
  dayContainerStyle?: StyleProp<ViewStyle>;
}

export interface IDayStyles {
  /** Draws the ring around today. */
  highlightToday?: boolean;
  todayStyle?: StyleProp<ViewStyle>;
  dayStyle?: StyleProp<ViewStyle>;
  daySelectedStyle?: StyleProp<ViewStyle>;
  daySingleSelectedStyle?: StyleProp<ViewStyle>;
  dayStartSelectedStyle?: StyleProp<ViewStyle>;
  dayEndSelectedStyle?: StyleProp<ViewStyle>;
  dayIntermediateSelectedStyle?: StyleProp<ViewStyle>;
  dayDisabledStyle?: StyleProp<ViewStyle>;
  dayDisabledParticularStyle?: StyleProp<ViewStyle>;
  todayTextStyle?: StyleProp<TextStyle>;
  dayTextStyle?: StyleProp<TextStyle>;
  daySelectedTextStyle?: StyleProp<TextStyle>;
  dayDisabledTextStyle?: StyleProp<TextStyle>;
  dayDisabledParticularTextStyle?: StyleProp<TextStyle>;
}

export interface HeaderComponentProps {
  /** The finished title. */
  currentMonth: string;
  onPrevMonth: () => void;
  onNextMonth: () => void;
}

export interface HeaderButtonComponentProps {
  type: 'prev' | 'next';
  /** Does nothing while the button is off. */
  onPress: () => void;
}

export interface HeaderButtonProps extends HeaderButtonComponentProps {
  isOff: boolean;
  style?: StyleProp<ViewStyle>;
  HeaderButtonComponent?: ComponentType<HeaderButtonComponentProps>;
}

export interface HeaderProps extends HeaderComponentProps, IHeaderOptions {
  HeaderButtonComponent?: ComponentType<HeaderButtonComponentProps>;
}

export interface WeekProps extends IWeekStyles {
  weekStartsOn: WeekStart;
  weekdays?: readonly string[];
}

export interface DayComponentProps extends IDayFlags {
  day: Date;
  /** The text of the cell. */
  date: string;
  /** Passed for every day, disabled or not: the component decides whether the day can be pressed. */
  onPress: () => void;
}

export interface DayProps extends DayComponentProps, IDayStyles {
  disabledDayPick: boolean;
}

export interface CellsProps extends ISelectedDays, IDayLimits, IGridStyles {
  currentMonth: Date;
  weekStartsOn: WeekStart;
  disabledDayPick: boolean;
  dayStyles: IDayStyles;
  DayComponent?: ComponentType<DayComponentProps>;
  onDayPress: (day: Date) => void;
}

export interface CalendarProps
  extends ViewProps,
    ISelectedDays,
    IDayLimits,
    IHeaderOptions,
    IWeekStyles,
    IGridStyles,
    IDayStyles {
  /** The month shown first. Read once. */
  initialDate?: Date;
  weekStartsOn?: WeekStart;
  /** Seven labels, beginning with Sunday. */
  weekdays?: readonly string[];
  headerDateFormat?: string;
  /** By default true for `Calendar`, and false for `Calendar.Picker`. */
  disabledDayPick?: boolean;
  onDayPress?: (day: Date) => void;
  onMonthChange?: (month: Date, direction: DirectionsMonth, selectedDate?: Date | null) => void;
  HeaderComponent?: ComponentType<HeaderComponentProps>;
  HeaderButtonComponent?: ComponentType<HeaderButtonComponentProps>;
  WeekdaysComponent?: ComponentType;
  DayComponent?: ComponentType<DayComponentProps>;
}

export interface ISelectionReport {
  selected: Date | null;
  selectedStart: Date | null;
  selectedEnd: Date | null;
}

export interface CalendarPickerProps extends CalendarProps {
  /** One day, a range, or one day that grows into a range. */
  selectedType?: 'single' | 'range' | 'single-range';
  onSelected?: (report: ISelectionReport) => void;
}
