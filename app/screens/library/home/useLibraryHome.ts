import { useInternetReachable } from 'app/components/connectivity/useInternetReachable';
import { useInternetRequired } from 'app/components/connectivity/useInternetRequired';
import type { IPerformanceMeasureProps } from 'app/config/performance/withPerformanceMeasure';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { usePersistentSelector } from 'app/store/hooks/usePersistentSelector';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { libraryHomeSelector } from 'app/store/library/librarySelectors';
import { useEffect, useEffectEvent } from 'react';

const TRACE = 'loaded';

/** Loads the library when its home opens, or as soon as there is a connection. */
export function useLibraryHome({ performance, profileTracerReady }: IPerformanceMeasureProps) {
  const dispatch = useAppDispatch();
  const isReachable = useInternetReachable();
  const { data, isLoading, isFiltering, error, silently } = usePersistentSelector(libraryHomeSelector, {
    dataKey: 'data',
  });

  const load = useInternetRequired(
    () => {
      performance.startTraceSession(TRACE);
      void dispatch(LibraryThunks.loadLibrary());
    },
    { showModal: false, retryWhenReachable: true },
  );

  // Stands before the effect that starts the load, or its first run would end the trace that has just begun.
  useEffect(() => {
    if (isLoading) return;
    if (error) performance.failTraceSession(TRACE);
    else performance.completeTraceSession(TRACE);
  }, [isLoading, error, performance]);

  const onOpen = useEffectEvent(() => {
    profileTracerReady();
    load();
  });
  useEffect(() => onOpen(), []);

  return {
    sections: data?.sections ?? [],
    // What is stored from the last visit shows while it is loaded anew.
    showsSkeleton: isLoading && (isFiltering || !silently),
    isMissing: !data && !isLoading && (Boolean(error) || !isReachable),
    error,
    load,
  };
}
