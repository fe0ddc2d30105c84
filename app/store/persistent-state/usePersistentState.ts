import { useLatest } from 'app/hooks/useLatest';
import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from 'react';
import { deepCopy } from './deepCopy';
import { type PersistencyConfig, storageKeyOf } from './PersistencyConfig';
import { persistDataOnStorage } from './persistDataOnStorage';
import { DROPPED, persistencyCache } from './persistencyCache';
import { startUpRead } from './startUpRead';

/**
 * Like `useState`, but the value survives a restart and is shared by everybody who holds the same key. The third result
 * tells whether the storage has been read. A held empty text, zero or false counts as no value when the hook mounts.
 */
export function usePersistentState<Value>(
  { key, timeToLive }: PersistencyConfig,
  initialValue: Value,
): [value: Value, setValue: Dispatch<SetStateAction<Value>>, isLoaded: boolean] {
  const readHeld = () => ({ key, value: (persistencyCache.values.get(storageKeyOf(key)) as Value) || initialValue });
  const [held, setHeld] = useState(readHeld);
  const [isLoaded, setIsLoaded] = useState(startUpRead.hasEnded);
  // Two changes in one event must build on each other, and cannot wait for the next render.
  const latest = useRef(held.value);
  const initial = useLatest(initialValue);

  if (held.key !== key) setHeld(readHeld());

  // biome-ignore lint/correctness/useExhaustiveDependencies: under one key, the listener keeps `latest` up to date.
  useEffect(() => {
    latest.current = held.value;
    return persistencyCache.listen(storageKeyOf(key), (changed) => {
      const value = changed === DROPPED ? initial.current : (changed as Value);
      latest.current = value;
      setHeld((former) => (former.key === key && former.value === value ? former : { key, value }));
    });
  }, [key]);

  useEffect(() => {
    if (!isLoaded) startUpRead.run().then(() => setIsLoaded(true));
  }, [isLoaded]);

  function setValue(change: SetStateAction<Value>) {
    const value = isUpdater(change) ? change(deepCopy(latest.current)) : change;
    if (value !== latest.current) persistDataOnStorage(value, { key, timeToLive });
  }

  return [held.value, setValue, isLoaded];
}

function isUpdater<Value>(change: SetStateAction<Value>): change is (former: Value) => Value {
  return typeof change === 'function';
}
