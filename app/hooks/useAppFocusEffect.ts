import { appActivity } from 'app/platform/appActivity';
import { useEffect, useEffectEvent } from 'react';

/** Calls back each time the app returns to the foreground. */
export function useAppFocusEffect(onFocus: () => unknown): void {
  const callBack = useEffectEvent(onFocus);
  useEffect(() => appActivity.subscribe((activity) => activity === 'foreground' && callBack()), []);
}
