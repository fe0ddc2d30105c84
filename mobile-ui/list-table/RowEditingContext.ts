import { createContext } from 'react';

/** True inside a row that is being edited: there a press selects the row, and the cell's own `onPress` is off. */
export const RowEditingContext = createContext(false);
