export interface ISelection {
  selectedDate: Date | null;
  startSelectedDate: Date | null;
  endSelectedDate: Date | null;
}

export type SelectionAction =
  | { type: 'SELECTED_DATE' | 'START_SELECTED_DATE' | 'END_SELECTED_DATE'; day: Date }
  | { type: 'START_END_SELECTED_DATE' | 'START_END_RESET_SINGLE_DATE'; start: Date | null; end: Date | null }
  | { type: 'SINGLE_RESET_START_END_DATE'; day: Date | null };

export const NO_SELECTION: ISelection = { selectedDate: null, startSelectedDate: null, endSelectedDate: null };

export function selectionReducer(selection: ISelection, action: SelectionAction): ISelection {
  switch (action.type) {
    case 'SELECTED_DATE':
      return { ...selection, selectedDate: action.day };
    case 'START_SELECTED_DATE':
      return { ...selection, startSelectedDate: action.day };
    case 'END_SELECTED_DATE':
      return { ...selection, endSelectedDate: action.day };
    case 'START_END_SELECTED_DATE':
      return { ...selection, startSelectedDate: action.start, endSelectedDate: action.end };
    case 'START_END_RESET_SINGLE_DATE':
      return { selectedDate: null, startSelectedDate: action.start, endSelectedDate: action.end };
    case 'SINGLE_RESET_START_END_DATE':
      return { ...NO_SELECTION, selectedDate: action.day };
    default:
      return selection;
  }
}
