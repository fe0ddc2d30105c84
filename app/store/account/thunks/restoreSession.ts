import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { forgetUserOfOlderVersion } from './forgetPerson';
import { signOut } from './signOut';
import { triggerNewSessionTasks } from './triggerNewSessionTasks';

/** The flows of the first triage bot, whose logs may still lie on a phone. */
const ContextFlowIds = {
  TIPS: { KEY: 'tips', FLOW_ID: 1 },
  CONCIERGE: { KEY: 'concierge', FLOW_ID: 2 },
};

/** Puts the stored user into the store. It waits for the storage alone; profile and plans follow by themselves. */
export function restoreSession(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(SessionActionCreators.restoreRequest());
    try {
      const [user] = await Promise.all([VelmoriApiAdapter.restoreSession(), removeOldBotLogs()]);
      // The stored session is damaged. Sign out, or the next person on this phone would find this user's data.
      if (VelmoriApiAdapter.hasLostSession) await dispatch(signOut());
      dispatch(SessionActionCreators.restoreSuccess(user));
      await dispatch(user ? triggerNewSessionTasks(user) : forgetUserOfOlderVersion());
    } catch (error) {
      dispatch(SessionActionCreators.restoreFailure(error));
    }
  };
}

async function removeOldBotLogs(): Promise<void> {
  try {
    await storage.removeMany(Object.values(ContextFlowIds).map(({ FLOW_ID }) => `${FLOW_ID}_message_log`));
  } catch (error) {
    LoggerService.error(error, { scope: 'restoreSession.removeOldBotLogs' });
  }
}
