import { catchError } from 'app/services/catchError';
import { CustomerRelationshipService } from 'app/services/customer/CustomerRelationshipService';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { CustomerRelationshipActionCreators } from './CustomerRelationshipActionCreators';

const { update, updateLoading, failure } = CustomerRelationshipActionCreators;

export const RelationshipThunks = {
  /** Replaces the lists, such as the bookmarked professionals, with the server's. */
  getAll: (): AppThunk<Promise<void>> => async (dispatch) => {
    dispatch(updateLoading(true));
    await forSameUser(CustomerRelationshipService.listAll(), {
      onAnswer: (lists) => dispatch(update(lists)),
      onFailure: (error) => dispatch(failure(catchError(error))),
    });
    dispatch(updateLoading(false));
  },
};
