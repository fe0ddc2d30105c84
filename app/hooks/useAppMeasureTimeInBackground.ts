import { type Activity, appActivity } from 'app/platform/appActivity';
import { useEffect, useEffectEvent, useRef } from 'react';

interface Options {
  /** In milliseconds. */
  checkBackgroundTime: number;
  onActive: () => unknown;
}

/** Calls back when the app returns to the foreground after at least that long away. */
export function useAppMeasureTimeInBackground({ checkBackgroundTime, onActive }: Options): void {
  const leftAt = useRef<number>(undefined);

  const onActivity = useEffectEvent((activity: Activity) => {
    const since = leftAt.current;
    leftAt.current = activity === 'background' ? Date.now() : undefined;
    if (activity === 'foreground' && since !== undefined && Date.now() - since >= checkBackgroundTime) onActive();
  });

  useEffect(() => appActivity.subscribe((activity) => onActivity(activity)), []);
}
