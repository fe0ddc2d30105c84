import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { getSubscriptions } from 'app/store/account/thunks/getSubscriptions';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { PostOnboardingThunks } from 'app/store/post-onboarding/PostOnboardingThunks';
import { postOnboardingSelector } from 'app/store/post-onboarding/postOnboardingSelectors';
import { welcomeFinishedOrLoggedIn } from 'app/store/welcome/welcomeSelectors';
import { useEffect, useState } from 'react';

/** Asks once in each session, after the welcome, whether the flow is due. */
export function usePostOnboardingResource() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(sessionSelectorUserId);
  const hasWelcomeFinishedOrLoggedIn = useAppSelector(welcomeFinishedOrLoggedIn);
  const { resource, isLoading } = useAppSelector(postOnboardingSelector);
  const [fetchedFor, setFetchedFor] = useState<string>();
  if (fetchedFor !== undefined && fetchedFor !== userId) setFetchedFor(undefined);

  const isFetched = fetchedFor !== undefined;
  const isNeeded = hasWelcomeFinishedOrLoggedIn && userId !== undefined && !resource;

  useEffect(() => {
    if (isFetched || !isNeeded || isLoading) return;
    setFetchedFor(userId);
    dispatch(getSubscriptions());
    dispatch(PostOnboardingThunks.findOutWhetherDue());
  }, [dispatch, isFetched, isNeeded, isLoading, userId]);

  return { resource, isFetched, processing: isNeeded && isLoading };
}
