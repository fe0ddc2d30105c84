import { useIsFocused } from '@react-navigation/native';
import { ComingSoonFrame } from 'app/components/coming-soon/ComingSoonFrame';
import { ComingSoonNotice } from 'app/components/coming-soon/ComingSoonNotice';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { appStateAppReadySelector } from 'app/store/app-state/appStateSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { useEffect } from 'react';

/** The welcome home, until the welcome flow comes. It already lets a signed-in user through to the tabs. */
export function WelcomePlaceholder() {
  const t = useTranslation('COMING_SOON.WELCOME');
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAppReady = useAppSelector(appStateAppReadySelector);
  const isSignedIn = useAppSelector((state) => Boolean(state.account.session.data?.userId));

  useEffect(() => {
    if (!isAppReady || !isFocused) return;
    // The navigators around this screen take requests only after their own first effects.
    const timer = setTimeout(() => {
      if (isSignedIn) NavigationService.replaceNested(MAIN_SCREEN, DashboardRoutes.Home);
      dispatch(WelcomeActionCreator.welcomeReady());
    });
    return () => clearTimeout(timer);
  }, [dispatch, isAppReady, isFocused, isSignedIn]);

  return (
    <ComingSoonFrame title={t('TITLE')}>
      <ComingSoonNotice message={t('MESSAGE')} />
    </ComingSoonFrame>
  );
}
