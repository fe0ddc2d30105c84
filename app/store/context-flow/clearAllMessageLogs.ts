import { ContextFlowApiModule } from 'app/services/context-flow/ContextFlowApiModule';
import type { AppThunk } from 'app/store/AppThunk';
import { ContextFlowActionCreators } from './ContextFlowActionCreators';

/** Forgets the conversation with the bot, in the storage and in the store. */
export const clearAllMessageLogs = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { request, success, failure } = ContextFlowActionCreators.clearMessageLog;
  dispatch(request());
  try {
    await ContextFlowApiModule.clearMessageLog();
    dispatch(success());
  } catch (error) {
    dispatch(failure(error));
  }
};
