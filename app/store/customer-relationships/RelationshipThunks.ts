import { catchError } from 'app/services/catchError';
import type { CustomerRelationship, CustomerRelationshipNature } from 'app/services/customer/CustomerRelationship';
import { CustomerRelationshipService } from 'app/services/customer/CustomerRelationshipService';
import type { Identifier } from 'app/services/Identifier';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { CustomerRelationshipActionCreators } from './CustomerRelationshipActionCreators';

const { add, remove, update, override, updateActive, updateLoading, failure } = CustomerRelationshipActionCreators;

export const RelationshipThunks = {
  /** Replaces the lists, such as the bookmarked professionals, with the server's. Gives false after a failure. */
  getAll: (): AppThunk<Promise<boolean>> => async (dispatch) => {
    let hasFailed = false;
    dispatch(updateLoading(true));
    await forSameUser(CustomerRelationshipService.listAll(), {
      // A reply that tells nothing of them leaves the lists at hand.
      onAnswer: (lists) => lists && dispatch(update(lists)),
      onFailure(error) {
        hasFailed = true;
        dispatch(failure(catchError(error)));
      },
    });
    dispatch(updateLoading(false));
    return !hasFailed;
  },

  /** A temporary record stands in the list until the server has answered, so a heart fills at once. */
  create:
    (
      targetUserId: Identifier,
      data: CustomerRelationship['data'],
      nature: CustomerRelationshipNature,
      onSuccess?: () => void,
      onError?: (text: string) => void,
    ): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const temporary = temporaryRecord({ targetUserId, data, nature });
      dispatch(updateLoading(true));
      dispatch(add(temporary));
      await forSameUser(CustomerRelationshipService.create(targetUserId, nature), {
        onAnswer(created) {
          if (!created) return void dispatch(remove(temporary.id));
          dispatch(override(temporary.id, { ...created, data: created.data ?? data, isTemporary: false }));
          onSuccess?.();
        },
        onFailure(error) {
          const text = catchError(error);
          dispatch(failure(text));
          onError?.(text);
        },
      });
      dispatch(updateLoading(false));
    },

  /** The record leaves the lists at once, and returns if the server refuses. */
  remove:
    (
      id: Identifier,
      nature: CustomerRelationshipNature,
      onSuccess?: () => void,
      onError?: (text: string) => void,
    ): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(updateLoading(true));
      dispatch(updateActive(id, false));
      await forSameUser(CustomerRelationshipService.remove(id, nature), {
        onAnswer() {
          dispatch(remove(id));
          onSuccess?.();
        },
        onFailure(error) {
          const text = catchError(error);
          dispatch(failure(text));
          dispatch(updateActive(id, true));
          onError?.(text);
        },
      });
      dispatch(updateLoading(false));
    },
};

function temporaryRecord(fields: Pick<CustomerRelationship, 'targetUserId' | 'data' | 'nature'>): CustomerRelationship {
  const now = new Date().toISOString();
  const id = -1 - Math.floor(Math.random() * 10_000);
  return { ...fields, id, userId: 'temp', createdAt: now, updatedAt: now, isTemporary: true, active: true };
}
