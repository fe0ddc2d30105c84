import {
  messageFromSearchBlockType,
  type SearchBlockMessage,
} from 'app/components/professional/messageFromSearchBlockType';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { AppThunk } from 'app/store/AppThunk';
import { companyPlansSelector } from 'app/store/account/accountSelectors';
import {
  analyzePendingIssuesToBlockSearch,
  type SearchBlock,
} from 'app/store/account/search-block/analyzePendingIssuesToBlockSearch';
import { PendingBlockSearch } from 'app/store/account/search-block/PendingBlockSearch';
import { getIsCanAnswerCoordinatedCareThunk } from 'app/store/journeys/getIsCanAnswerCoordinatedCareThunk';

interface Verdict extends SearchBlock, SearchBlockMessage {
  itBlockedProfessionalDetails: boolean;
}

/** Whether coordinated care keeps the user from choosing a professional. `undefined` if unknown; never rejects. */
export const checkCoordinatedCarePermission =
  (): AppThunk<Promise<Verdict | undefined>> => async (dispatch, getState) => {
    try {
      const companyPlans = companyPlansSelector(getState()) ?? [];
      const hasOnlyMasterPlans =
        companyPlans.length > 0 && companyPlans.every(({ plan }) => plan.coordinatedCareType === 'master');
      if (!hasOnlyMasterPlans) return undefined;

      const canAnswer = () => getState().journeys.isCanAnswerCoordinatedCareJourney;
      if (typeof canAnswer() !== 'boolean') await dispatch(getIsCanAnswerCoordinatedCareThunk());
      const block = analyzePendingIssuesToBlockSearch(companyPlans, canAnswer());
      return {
        ...block,
        ...messageFromSearchBlockType(block.searchBlockType),
        itBlockedProfessionalDetails: block.searchBlockType === PendingBlockSearch.CoordinatedCareSearchBlocked,
      };
    } catch (error) {
      LoggerService.error(error, { scope: 'checkCoordinatedCarePermission' });
      return undefined;
    }
  };
