/*
 * Keeps the action types that OmviActionCreator sends and omviRootReducer uses as keys.
 */
import { actionTypes } from 'app/store/actionTypes';

export const OmviActions = actionTypes(['SET_DATA_RESULT', 'CLEAN_OMVI_DATA_RESULT'], 'OmviActions::');
