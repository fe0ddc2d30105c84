import { asyncActions } from 'app/store/asyncActions';

export const ContextFlowActionCreators = {
  clearMessageLog: asyncActions('CLEAR_MESSAGE_LOG', () => ({})),
};
