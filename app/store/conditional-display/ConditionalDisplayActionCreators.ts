import { ConditionalDisplayActions } from './ConditionalDisplayActions';

export const ConditionalDisplayActionCreators = {
  setDisplayed: (key: string) => ({ type: ConditionalDisplayActions.SET_ALREADY_DISPLAYED, payload: { key } }),
  setNotDisplayed: (key: string) => ({ type: ConditionalDisplayActions.SET_NOT_DISPLAYED, payload: { key } }),
  removeKey: (key: string) => ({ type: ConditionalDisplayActions.REMOVE_KEY, payload: { key } }),
};
