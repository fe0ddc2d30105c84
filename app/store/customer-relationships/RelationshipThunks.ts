import { catchError } from 'app/services/catchError';
import type { CustomerRelationship, CustomerRelationshipNature } from 'app/services/customer/CustomerRelationship';
import { CustomerRelationshipService } from 'app/services/customer/CustomerRelationshipService';
import type { Identifier } from 'app/services/Identifier';
import { forSameUser } from 'app/services/session/forSameUser';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppDispatch, AppThunk } from 'app/store/AppThunk';
import { settleRequest } from 'app/store/settleRequest';
import { oneAtATime } from 'app/utils/oneAtATime';
import { CustomerRelationshipActionCreators } from './CustomerRelationshipActionCreators';
import { pendingRemovals } from './pendingRemovals';

const { add, remove, update, override, updateActive, updateLoading, failure } = CustomerRelationshipActionCreators;

let line = { userId: VelmoriApiAdapter.currentUserId, inTurn: oneAtATime() };

/** One request after the other: a list that was asked for before a change would undo that change here. */
async function ask<Answer>(
  dispatch: AppDispatch,
  start: () => Promise<Answer>,
  handlers: Parameters<typeof forSameUser<Answer>>[1],
): Promise<void> {
  const isSameUser = watchSessionUser();
  const userId = VelmoriApiAdapter.currentUserId;
  if (line.userId !== userId) line = { userId, inTurn: oneAtATime() };
  dispatch(updateLoading(true));
  await line.inTurn(async () => {
    // Again, since the end of the request before this one has set it to false.
    dispatch(updateLoading(true));
    if (isSameUser()) await forSameUser(start(), handlers);
    dispatch(updateLoading(false));
  });
}

export const RelationshipThunks = {
  /** Replaces the lists, such as the bookmarked professionals, with the server's. Gives false after a failure. */
  getAll: (): AppThunk<Promise<boolean>> => async (dispatch) => {
    let hasFailed = false;
    await ask(dispatch, CustomerRelationshipService.listAll, {
      onAnswer(lists) {
        // After a reply without lists, those in the store stay.
        if (lists) dispatch(update(lists));
        for (const { id } of pendingRemovals.values()) dispatch(updateActive(id, false));
      },
      onFailure(error) {
        hasFailed = true;
        dispatch(failure(error, catchError(error)));
      },
    });
    return !hasFailed;
  },

  /**
   * Fills a heart right after a sign-in. Unlike `getAll` it locks no heart meanwhile, and raises no banner. If one is
   * pressed before the answer comes, that press stands, and the other favourites come with the next `getAll`.
   */
  getUnlessKnown: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const areKnown = () => getState().customerRelationships.data !== undefined;
    if (areKnown()) return;
    await settleRequest(CustomerRelationshipService.listAll(), {
      scope: 'RelationshipThunks.getUnlessKnown',
      onAnswer: (lists) => !areKnown() && dispatch(update(lists)),
    });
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
      dispatch(add(temporary));
      await ask(dispatch, () => CustomerRelationshipService.create(targetUserId, nature), {
        onAnswer(created) {
          if (!created) return void dispatch(remove(temporary.id));
          dispatch(override(temporary.id, { ...created, data: created.data ?? data, isTemporary: false }));
          onSuccess?.();
        },
        onFailure(error) {
          const text = catchError(error);
          dispatch(failure(error, text));
          onError?.(text);
        },
      });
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
      dispatch(updateActive(id, false));
      const start = () => {
        // A list that was loaded meanwhile still has the record.
        dispatch(updateActive(id, false));
        return CustomerRelationshipService.remove(id, nature);
      };
      await ask(dispatch, start, {
        onAnswer() {
          dispatch(remove(id));
          onSuccess?.();
        },
        onFailure(error) {
          const text = catchError(error);
          dispatch(failure(error, text));
          dispatch(updateActive(id, true));
          onError?.(text);
        },
      });
    },
};

function temporaryRecord(fields: Pick<CustomerRelationship, 'targetUserId' | 'data' | 'nature'>): CustomerRelationship {
  const now = new Date().toISOString();
  const id = -1 - Math.floor(Math.random() * 10_000);
  return { ...fields, id, userId: 'temp', createdAt: now, updatedAt: now, isTemporary: true, active: true };
}
