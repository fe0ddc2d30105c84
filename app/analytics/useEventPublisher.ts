import { LoggerService } from 'app/config/logging/LoggerService';
import { useRemoteConfigFetchReady } from 'app/config/remote-config/useRemoteConfigFetchReady';
import { useEffect, useRef, useState } from 'react';
import type { EventParams } from './ActionTrackerEvent';
import { fireAndForget } from './fireAndForget';
import { sendEvent } from './sendEvent';

const MAX_WAIT_MS = 10_000;

interface QueuedEvent {
  name: string;
  params?: EventParams;
}

/** Sends Firebase events unchanged and in order. Events that still wait when the component unmounts are not sent. */
export function useEventPublisher(waitForRemoteConfig = false) {
  const isRemoteConfigReady = useRemoteConfigFetchReady();
  const queue = useRef<QueuedEvent[]>([]);
  const [publishedCount, setPublishedCount] = useState(0);
  const [timedOut, setTimedOut] = useState(false);

  const canSend = !waitForRemoteConfig || isRemoteConfigReady || timedOut;
  const isHoldingBack = !canSend && publishedCount > 0;

  useEffect(() => {
    if (canSend) queue.current.splice(0).forEach(send);
  }, [canSend, publishedCount]);

  useEffect(() => {
    if (!isHoldingBack) return;
    const timer = setTimeout(() => setTimedOut(true), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isHoldingBack]);

  function publish(name: string, params?: EventParams): void {
    queue.current.push({ name, params });
    setPublishedCount((count) => count + 1);
  }

  return { publish };
}

function send({ name, params }: QueuedEvent): void {
  LoggerService.debug(name, params);
  fireAndForget(
    () => sendEvent.toFirebase(name, params),
    (error) => LoggerService.debug('🐞 error publishing analytics event', error, name, params),
  );
}
