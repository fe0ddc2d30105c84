import { type Activity, appActivity } from 'app/platform/appActivity';
import { useEffect, useEffectEvent, useRef } from 'react';

interface Options {
  /** In milliseconds. */
  checkBackgroundTime: number;
  onActive: () => unknown;
}

/** Calls back when the app returns from the background after at least that long. A system dialog is no absence. */
export function useAppMeasureTimeInBackground({ checkBackgroundTime, onActive }: Options): void {
  const leftAt = useRef<number>(undefined);

  const onActivity = useEffectEvent((activity: Activity) => {
    if (activity === 'background') leftAt.current ??= Date.now();
    if (activity !== 'foreground') return;
    const since = leftAt.current;
    leftAt.current = undefined;
    if (since !== undefined && Date.now() - since >= checkBackgroundTime) onActive();
  });

  useEffect(() => appActivity.subscribe((activity) => onActivity(activity)), []);
}
