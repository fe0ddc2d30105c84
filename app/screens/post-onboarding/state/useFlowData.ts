import { useRequest } from 'app/components/requests/useRequest';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { PostOnboardingThunks } from 'app/store/post-onboarding/PostOnboardingThunks';
import { postOnboardingSelector } from 'app/store/post-onboarding/postOnboardingSelectors';
import { useState } from 'react';

/**
 * The server's answer, from which the form makes its steps. The prompt opens the form on the stored answer; a link asks
 * anew, since a plan may have been added meanwhile. The form keeps its own copy, so that its steps stay as they are.
 */
export function useFlowData(isPrompted: boolean) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(postOnboardingSelector).resource?.data;
  const [held, replaceData] = useState(isPrompted ? stored : undefined);

  async function load() {
    const data = (await dispatch(PostOnboardingThunks.fetchFlowData())) ?? stored;
    if (!data) throw new Error('The flow came without its data');
    return data;
  }
  const { data, error, reload } = useRequest(load, [], { scope: 'postOnboarding.flowData', enabled: !held });

  return { data: held ?? data, hasFailed: Boolean(error), reload, replaceData };
}
