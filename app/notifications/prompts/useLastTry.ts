import { usePersistentState } from 'app/store/persistent-state/usePersistentState';

/** The day on which a prompt was last answered, as the Unix second of its start; 0 when it never was. */
export function useLastTry(key: string) {
  const [lastTry, setLastTry, isLoaded] = usePersistentState({ key }, 0);
  return { lastTry, isLoaded, noteTry: () => setLastTry(new Date().setHours(0, 0, 0, 0) / 1000) };
}
