import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { usePressOutSideEffect } from './usePressOutSideEffect';

/** A ref for a view that is watched for touches outside it as long as it is mounted. */
export function useWatchedView(onPressOutSide: () => void) {
  const view = useRef<View>(null);
  const { subscribe, unSubscribe } = usePressOutSideEffect(onPressOutSide);

  useEffect(() => {
    subscribe(view.current);
    return unSubscribe;
  }, [subscribe, unSubscribe]);

  return view;
}
