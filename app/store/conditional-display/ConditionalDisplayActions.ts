import { actionTypes } from 'app/store/actionTypes';

export const ConditionalDisplayActions = actionTypes(
  ['SET_ALREADY_DISPLAYED', 'SET_NOT_DISPLAYED', 'REMOVE_KEY'],
  'ConditionalDisplayActions::',
);
