import { CalendarPicker } from './CalendarPicker';
import { MonthCalendar } from './MonthCalendar';

/** One month as a grid of days, marked as its props say. `Calendar.Picker` keeps a selection of its own. */
export const Calendar = Object.assign(MonthCalendar, { Picker: CalendarPicker });
