import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { ConditionalDisplayActionCreators } from './ConditionalDisplayActionCreators';
import { ConditionalDisplayActions } from './ConditionalDisplayActions';

/** Whether each one-time prompt has been shown, by its key. */
export type ConditionalDisplayState = Record<string, boolean>;

type Handled = ActionOf<typeof ConditionalDisplayActionCreators>;

const initialState: ConditionalDisplayState = {};

export const conditionalDisplayReducer = createReducer<ConditionalDisplayState, Handled>(initialState, {
  [ConditionalDisplayActions.SET_ALREADY_DISPLAYED]: (state, { payload }) => ({ ...state, [payload.key]: true }),
  [ConditionalDisplayActions.SET_NOT_DISPLAYED]: (state, { payload }) => ({ ...state, [payload.key]: false }),
  [ConditionalDisplayActions.REMOVE_KEY]: (state, { payload }) => {
    const { [payload.key]: _removed, ...others } = state;
    return others;
  },
});
