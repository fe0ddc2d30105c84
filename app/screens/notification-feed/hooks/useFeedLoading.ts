import { useInternetReachable } from 'app/components/connectivity/useInternetReachable';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNotificationFeed } from './useNotificationFeed';

type FailedPage = 'first' | 'next';

/** Loads the feed when the screen opens and on request, and remembers which page to try again. */
export function useFeedLoading() {
  const { notifications, fetchNotificationFeed, fetchMoreNotificationFeed } = useNotificationFeed();
  const isReachable = useInternetReachable();
  // The slice's `error` can't tell which page has failed, and the request of the bell's count sets and clears it too.
  const [failedPage, setFailedPage] = useState<FailedPage>();

  const loadFirstPage = useSingleFlight(async (silent: boolean) => {
    setFailedPage(undefined);
    if ((await fetchNotificationFeed(silent)) === 'failed') setFailedPage('first');
  });

  async function loadNextPage() {
    if ((await fetchMoreNotificationFeed()) === 'failed') setFailedPage('next');
  }

  const refresh = () => loadFirstPage(notifications !== undefined);

  function loadMore() {
    // The notice of a failure changes the list's height, so the list reports its end again: that would never stop.
    if (failedPage !== 'next') loadNextPage();
  }

  function retry() {
    setFailedPage(undefined);
    if (failedPage === 'first') loadFirstPage(false);
    if (failedPage === 'next') loadNextPage();
  }

  const onScreenOpened = useEffectEvent(refresh);
  useEffect(() => {
    onScreenOpened();
  }, []);

  const onConnected = useEffectEvent(retry);
  useEffect(() => {
    if (isReachable) onConnected();
  }, [isReachable]);

  return { isLoading: !notifications && !failedPage, failedPage, refresh, loadMore, retry };
}
