/*
 * Shares the result of `useRatingSheet` with the steps through a context, whose reader throws when
 * no provider stands above it.
 */
import { createContext, useContext } from 'react';
import type { useRatingSheet } from './useRatingSheet';

export const ControllerProvider = createContext<ReturnType<typeof useRatingSheet> | undefined>(undefined);

export function usePostSessionRatingProvider() {
  const sheet = useContext(ControllerProvider);
  if (!sheet) throw new Error('A rating step must stand inside ControllerPostSessionRating');
  return sheet;
}
