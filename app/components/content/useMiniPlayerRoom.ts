import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { playerIsVisibilitySelector } from 'app/store/player/playerSelectors';
import { miniPlayerHeight } from './miniPlayerHeight';

/** The points that a screen keeps free at its bottom, above the phone's own inset: none while no player shows. */
export function useMiniPlayerRoom(): number {
  return useAppSelector(playerIsVisibilitySelector) ? miniPlayerHeight : 0;
}
