import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { welcomeReadySelector, welcomeSelectorInWelcomeFlow } from 'app/store/welcome/welcomeSelectors';
import { useEffect } from 'react';

const WELCOME_ROUTES: readonly string[] = Object.values(WelcomeRoutes);

/** Keeps the store's `isInWelcomeFlow` in line with the current route. Links into the app wait for it to turn false. */
export function useCheckIfInWelcomeFlow(currentRoute?: string): void {
  const dispatch = useAppDispatch();
  const isWelcomeReady = useAppSelector(welcomeReadySelector);
  const isMarkedInside = useAppSelector(welcomeSelectorInWelcomeFlow);
  const isInside = !isWelcomeReady || !currentRoute || WELCOME_ROUTES.includes(currentRoute);

  useEffect(() => {
    if (isInside === isMarkedInside) return;
    dispatch(isInside ? WelcomeActionCreator.setInWelcomeFlow() : WelcomeActionCreator.setNotInWelcomeFlow());
  }, [dispatch, isInside, isMarkedInside]);
}
