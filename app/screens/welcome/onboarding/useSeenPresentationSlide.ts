import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { welcomeHomePresentationSelector } from 'app/store/welcome/welcomeSelectors';
import { useEffect } from 'react';

/** The welcome home is still in sight while this screen slides over it, and must not change under the person's eyes. */
const SCREEN_TRANSITION_MS = 500;

/** A person who has reached the calling screen is not offered the presentation again. */
export function useSeenPresentationSlide(): void {
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(welcomeHomePresentationSelector);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || isSeen) return;
    const timer = setTimeout(() => dispatch(WelcomeActionCreator.presentationSeen()), SCREEN_TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isFocused, isSeen, dispatch]);
}
