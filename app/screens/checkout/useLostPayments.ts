import { useSearchProfessionalCardABTest } from 'app/components/search-card-experiment/useSearchProfessionalCardABTest';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { welcomeSelectorInWelcomeFlow } from 'app/store/welcome/welcomeSelectors';
import { useEffect, useEffectEvent } from 'react';
import { endLostPayments } from './context/endLostPayments';

/** Completes payments during which the app was closed, once the person is past the welcome and can read the outcome. */
export function useLostPayments(): void {
  const dispatch = useAppDispatch();
  const { experiment } = useSearchProfessionalCardABTest();
  const userId = useAppSelector(sessionSelectorUserId);
  const isInWelcomeFlow = useAppSelector(welcomeSelectorInWelcomeFlow);
  const end = useEffectEvent(() => dispatch(endLostPayments(experiment)));
  useEffect(() => {
    if (userId !== undefined && !isInWelcomeFlow) end();
  }, [userId, isInWelcomeFlow]);
}
