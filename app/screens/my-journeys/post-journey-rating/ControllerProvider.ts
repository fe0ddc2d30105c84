import { createContext, use } from 'react';
import type { useJourneyRatingFlow } from './useJourneyRatingFlow';

type Controller = ReturnType<typeof useJourneyRatingFlow> & { journeyName?: string; close: () => void };

export const ControllerProvider = createContext<Controller | undefined>(undefined);

export function usePostJourneyRatingContext(): Controller {
  const controller = use(ControllerProvider);
  if (!controller) throw new Error('usePostJourneyRatingContext should be used inside the rating sheet');
  return controller;
}
