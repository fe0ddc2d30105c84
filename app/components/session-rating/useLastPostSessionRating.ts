import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppReady } from 'app/store/app-state/useAppReady';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import {
  PostSessionRatingActionCreator,
  type TrackedSessionRating,
} from 'app/store/post-session-rating/PostSessionRatingActionCreator';
import { postSessionRatingSelector } from 'app/store/post-session-rating/postSessionRatingSelector';
import { useEffect } from 'react';
import { usePostSessionRatingAction } from './usePostSessionRatingAction';

/** Loads the rating of the signed-in user's last session, and says whether to ask for it. */
export function useLastPostSessionRating() {
  const dispatch = useAppDispatch();
  const isAppReady = useAppReady();
  const userId = useAppSelector(sessionSelectorUserId);
  const data = useAppSelector((state) => postSessionRatingSelector(state).data);
  const { getLastSessionRating } = usePostSessionRatingAction();

  useEffect(() => {
    if (isAppReady && userId) getLastSessionRating();
  }, [isAppReady, userId, getLastSessionRating]);

  return {
    getLastSessionRating,
    data,
    requiredRating: isDue(data),
    clearData: () => void dispatch(PostSessionRatingActionCreator.clear()),
  };
}

function isDue(rating?: TrackedSessionRating): boolean {
  // A call stores its session's rating as it begins, and asks for the sheet itself when it ends.
  if (!rating || rating.trackingFrom === FROM_TYPE.PostSessionRating) return false;
  return rating.completed !== true && rating.canRateSessionAfter15Minutes === true;
}
