import { useAppMeasureTimeInBackground } from './useAppMeasureTimeInBackground';

/** Calls back each time the app returns from the background. */
export function useAppFocusEffect(onFocus: () => unknown): void {
  useAppMeasureTimeInBackground({ checkBackgroundTime: 0, onActive: onFocus });
}
