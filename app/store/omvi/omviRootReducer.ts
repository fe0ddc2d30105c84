/*
 * Keeps the shown result in step with the actions of OmviActionCreator.
 */
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { OmviActionCreator } from './OmviActionCreator';
import { OmviActions } from './OmviActions';
import type { OmviState } from './OmviState';

const initialState: OmviState = {};

export const omviRootReducer = createReducer<OmviState, ActionOf<typeof OmviActionCreator>>(initialState, {
  // Fields that the payload leaves out keep their earlier value.
  [OmviActions.SET_DATA_RESULT]: (state, { payload }) => ({ ...state, ...payload }),
  // The fields become null here but are absent at start, so readers have to take both as empty.
  [OmviActions.CLEAN_OMVI_DATA_RESULT]: () => ({ responseId: null, data: null, blockedResultAction: null }),
});
