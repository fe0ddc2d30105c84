import { I18n } from 'app/config/translations/I18n';
import type { PostOnboardingData } from 'app/services/post-onboarding/PostOnboardingResource';
import { PostOnboardingService } from 'app/services/post-onboarding/PostOnboardingService';
import { askForSession } from 'app/services/session/askForSession';
import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { postOnboardingSelector } from 'app/store/post-onboarding/postOnboardingSelectors';
import { settleRequest } from 'app/store/settleRequest';
import { latestWins } from 'app/utils/latestWins';
import { PostOnboardingActionCreator } from './PostOnboardingActionCreator';

const { fetch } = PostOnboardingActionCreator;
const loads = latestWins();

export const PostOnboardingThunks = {
  /** Asks whether the flow is due. Resolves to the answer's data, or to nothing after a failure or a change of user. */
  fetchFlowData: (): AppThunk<Promise<PostOnboardingData | undefined>> => async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return undefined;
    const signal = loads.next();
    let data: PostOnboardingData | undefined;
    dispatch(fetch.request());
    await settleRequest(PostOnboardingService.shouldDisplay(), {
      scope: 'postOnboarding.fetchFlowData',
      onAnswer(resource) {
        data = resource?.data;
        if (!signal.aborted) dispatch(fetch.success(resource));
      },
      onFailure() {
        if (!signal.aborted) dispatch(fetch.failure(I18n.t('POST_ONBOARDING.FAILURE.FETCH_FAILURE')));
      },
    });
    return data;
  },

  /** For the prompt, which opens by itself. Nobody can press again after a failure, so it asks until it is answered. */
  findOutWhetherDue: (): AppThunk<Promise<void>> => (dispatch, getState) =>
    askForSession(async () => {
      await dispatch(PostOnboardingThunks.fetchFlowData());
      return postOnboardingSelector(getState()).error === undefined;
    }),
};
