/*
 * Builds the two plain actions that omviRootReducer answers: one merges a result, one clears it.
 */
import { OmviActions } from './OmviActions';
import type { OmviState } from './OmviState';

export const OmviActionCreator = {
  setDataResult: (payload: OmviState) => ({ type: OmviActions.SET_DATA_RESULT, payload }),
  cleanOmviData: () => ({ type: OmviActions.CLEAN_OMVI_DATA_RESULT }),
};
