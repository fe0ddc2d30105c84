import { createContext } from 'react';

/** True inside a row that is being edited: there a press selects, and the cell's own press rests. */
export const RowEditingContext = createContext(false);
