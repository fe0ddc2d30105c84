import { cover } from 'app/utils/cover';
import { useSyncExternalStore } from 'react';
import { currentRoute } from './currentRoute';
import { SOSRoutes } from './routes/sos';

/** A video session's call. It is no screen, and lies over all of them. */
export const CALL = 'VIDEO_CALL';

const URGENT_CARE: readonly string[] = Object.values(SOSRoutes);

/** The name of what the person sees: the innermost screen, or the call over it. Empty until the first screen stands. */
export const inFront = {
  get: () => (cover.isUp() ? CALL : currentRoute.get()),
  subscribe(onChange: () => void): () => void {
    const stops = [currentRoute.subscribe(onChange), cover.subscribe(onChange)];
    return () => stops.forEach((stop) => void stop());
  },
};

export function useInFront(): string {
  return useSyncExternalStore(inFront.subscribe, inFront.get);
}

export const isUrgentCare = (name: string) => URGENT_CARE.includes(name);

/** Urgent care and calls are covered by nothing but what belongs to them. */
export const mayBeCovered = (name: string) => name !== CALL && !isUrgentCare(name);

/** Resolves once neither urgent care nor a call is in front. Wait for it before you cover the screen after a delay. */
export function untilItMayBeCovered(): Promise<void> {
  return new Promise((resolve) => {
    function look() {
      if (!mayBeCovered(inFront.get())) return;
      stop();
      resolve();
    }
    const stop = inFront.subscribe(look);
    look();
  });
}
